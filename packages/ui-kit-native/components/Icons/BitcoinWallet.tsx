import { Path } from 'react-native-svg';
import { smallBitcoin, wallet } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const BitcoinWallet = registryIcon(fromShapes(<Path d={`${wallet}M12 14${smallBitcoin}`} />));
