import { Path } from 'react-native-svg';
import { cutCoin, smallBitcoin } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const BuyCrypto = registryIcon(
  fromShapes(<Path d={`${cutCoin}M10 10${smallBitcoin}M18.5 15.5v6M15.5 18.5h6`} />),
);
