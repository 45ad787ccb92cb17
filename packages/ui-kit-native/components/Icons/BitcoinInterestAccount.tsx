import { Path } from 'react-native-svg';
import { cutCoin, smallBitcoin } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const BitcoinInterestAccount = registryIcon(
  fromShapes(<Path d={`${cutCoin}M10 10${smallBitcoin}M15.5 21.5l6-6M16 16.3h.01M21 20.7h.01`} />),
);
