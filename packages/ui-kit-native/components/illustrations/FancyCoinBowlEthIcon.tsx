import { Path } from 'react-native-svg';
import { navy } from './pieces/blues';
import { CoinBowl } from './pieces/CoinBowl';
import { scene } from './scene';

export const FancyCoinBowlEthIcon = scene(
  { id: 'coin-bowl-eth', disc: [96, 96] },
  <CoinBowl>
    <Path fill={navy} d="M93.8 38L103.1 52.5L93.8 57.3L84.5 52.5zM84.5 54.1L93.8 59.5L103.1 54.1L93.8 67z" />
  </CoinBowl>,
);
