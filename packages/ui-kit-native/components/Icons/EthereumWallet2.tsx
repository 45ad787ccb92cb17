import { Path } from 'react-native-svg';
import { claspedWallet, ether } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const EthereumWallet2 = registryIcon(fromShapes(<Path d={`${claspedWallet}M9.2 12${ether}`} />));
