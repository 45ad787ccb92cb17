import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const ChevronUp = registryIcon(fromShapes(<Path d="M5 15.5l7-7 7 7" />));
