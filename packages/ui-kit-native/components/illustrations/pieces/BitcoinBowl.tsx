import { Path } from 'react-native-svg';
import { navy } from './blues';
import { CoinBowl } from './CoinBowl';
import { bitcoinSign } from './moneySigns';

export const BitcoinBowl = () => (
  <CoinBowl>
    <Path stroke={navy} strokeWidth={3.5} d={bitcoinSign} transform="translate(94 53.5) scale(.95)" />
  </CoinBowl>
);
