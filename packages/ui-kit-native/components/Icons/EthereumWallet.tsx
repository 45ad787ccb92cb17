import { Path } from 'react-native-svg';
import { smallEther, wallet } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const EthereumWallet = registryIcon(fromShapes(<Path d={`${wallet}M12 14${smallEther}`} />));
