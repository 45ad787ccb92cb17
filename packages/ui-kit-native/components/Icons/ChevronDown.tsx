import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const ChevronDown = registryIcon(fromShapes(<Path d="M5 8.5l7 7 7-7" />));
