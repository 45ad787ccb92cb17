import { Path } from 'react-native-svg';
import { bolt, ring } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const Lightning = registryIcon(fromShapes(<Path d={`${ring}M12 12${bolt}`} />));
