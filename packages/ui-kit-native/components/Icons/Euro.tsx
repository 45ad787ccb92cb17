import { Path } from 'react-native-svg';
import { euro, ring } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const Euro = registryIcon(fromShapes(<Path d={`${ring}M12 12${euro}`} />));
