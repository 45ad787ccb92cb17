import { Path } from 'react-native-svg';
import { ether, safe } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const SafeETH = registryIcon(fromShapes(<Path d={`${safe}M12 11.25${ether}`} />));
