import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const Google = registryIcon(fromShapes(<Path d="M12.5 12H21a9 9 0 1 1-2.9-6.6" />));
