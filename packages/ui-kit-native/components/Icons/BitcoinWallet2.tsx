import { Path } from 'react-native-svg';
import { bitcoin, claspedWallet } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const BitcoinWallet2 = registryIcon(fromShapes(<Path d={`${claspedWallet}M9.6 12${bitcoin}`} />));
