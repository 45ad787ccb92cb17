/*
 * Shows the shared Safe with four grey dots of varying size, painted before it.
 */
import { Path } from 'react-native-svg';
import { Safe } from './pieces/Safe';
import { circle } from './pieces/shapes';
import { scene } from './scene';

export const FancySafeEthIcon = scene(
  { id: 'safe-eth', disc: [96, 95] },
  <>
    <Path fill="#ABADB7" d={circle(162, 46, 4) + circle(142.5, 63.5, 4.5) + circle(160, 86, 7) + circle(144, 102, 3)} />
    <Safe />
  </>,
);
