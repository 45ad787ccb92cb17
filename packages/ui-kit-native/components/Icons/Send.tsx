import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const Send = registryIcon(fromShapes(<Path d="M6.5 17.5l11-11M8.5 6.5h9v9" />));
