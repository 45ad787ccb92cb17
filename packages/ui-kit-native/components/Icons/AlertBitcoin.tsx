import { Path } from 'react-native-svg';
import { cutBell, smallBitcoin } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const AlertBitcoin = registryIcon(fromShapes(<Path d={`${cutBell}M17.9 16.6${smallBitcoin}`} />));
