import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const Receive = registryIcon(fromShapes(<Path d="M17.5 6.5l-11 11M15.5 17.5h-9v-9" />));
