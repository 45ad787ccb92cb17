import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const ChevronRight = registryIcon(fromShapes(<Path d="M8.5 5l7 7-7 7" />));
