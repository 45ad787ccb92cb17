import { Path } from 'react-native-svg';
import { smallEther, turningArrows } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const AutoBuyEthTransaction = registryIcon(fromShapes(<Path d={`${turningArrows}M12 12${smallEther}`} />));
