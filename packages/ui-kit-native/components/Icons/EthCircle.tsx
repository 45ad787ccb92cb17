import { Path } from 'react-native-svg';
import { ether, ring } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const EthCircle = registryIcon(fromShapes(<Path d={`${ring}M12 12${ether}`} />));
