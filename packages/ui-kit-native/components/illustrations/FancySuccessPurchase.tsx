/*
 * Shows the same shared Safe as FancySafeEthIcon, but with four smaller navy dots, again painted
 * before the safe.
 */
import { Path } from 'react-native-svg';
import { navy } from './pieces/blues';
import { Safe } from './pieces/Safe';
import { circle } from './pieces/shapes';
import { scene } from './scene';

export const FancySuccessPurchase = scene(
  { id: 'safe', disc: [96, 95] },
  <>
    <Path
      fill={navy}
      d={circle(158.5, 45.5, 2.5) + circle(139, 63, 3) + circle(157.5, 86.5, 3.5) + circle(141, 102, 2)}
    />
    <Safe />
  </>,
);
