/*
 * Draws a tick on a blue disc inside a broken ring, with a pointing hand in front.
 */
import { Circle, Path } from 'react-native-svg';
import { blue, navy, white } from './pieces/blues';
import { PointingHand } from './pieces/PointingHand';
import { arc } from './pieces/shapes';
import { scene } from './scene';

/**
 * Stroked twice, 14 wide in navy and then 6 in white, which leaves a navy border of 4 on each
 * side.
 */
const tick = 'M71 75.5L84.3 88L114.5 58.5';

export const FancyTickHandIcon = scene(
  { id: 'tick-hand', disc: [96, 96] },
  <>
    <Circle cx={94.2} cy={72.1} r={40.6} fill={white} />
    <Circle cx={94.3} cy={72} r={34} fill={blue} />
    <Path
      stroke={navy}
      d={arc(94.3, 72, 40.6, 15, 105) + arc(94.3, 72, 40.6, 318, 340) + arc(94.3, 72, 40.6, 203, 285)}
    />
    <Path stroke={navy} strokeWidth={14} d={tick} />
    <Path stroke={white} strokeWidth={6} d={tick} />
    <PointingHand />
  </>,
);
