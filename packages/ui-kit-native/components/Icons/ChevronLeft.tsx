import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const ChevronLeft = registryIcon(fromShapes(<Path d="M15.5 5l-7 7 7 7" />));
