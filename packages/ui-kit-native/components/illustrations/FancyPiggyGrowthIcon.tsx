/*
 * Draws half a pig beside a vertical line, with a percent badge and blue mounds on a ground line,
 * for a 64-unit canvas.
 */
import { G, Path } from 'react-native-svg';
import { blue, navy, white } from './pieces/blues';
import { percentSign } from './pieces/moneySigns';
import { HalfPig } from './pieces/PiggyBank';
import { star } from './pieces/shapes';
import { scene } from './scene';

/**
 * The star is built at ten times its size and scaled by .1, so its centre (365, 285) lands at
 * (36.5, 28.5), next to the percent sign's origin.
 */
export const FancyPiggyGrowthIcon = scene(
  { id: 'wallet-icon/growth-zero-data', size: 64 },
  <>
    <Path fill="#789ADC" d={star(365, 285, 165, 0, 158, 39)} transform="scale(.1)" />
    <Path stroke={white} strokeWidth={3} d={percentSign} transform="translate(37 29) scale(.8)" />
    <Path fill={blue} d="M8 52C8 47 10.5 44 14.5 44S21 47.5 21 52zM26 52C26 49 27.5 47 30 47S34 49 34 52z" />
    <HalfPig at="translate(-13 -18.4) scale(.4778)" />
    <G stroke={navy} strokeWidth={1.7}>
      <Path d="M4 52H61M33 9V50" />
    </G>
  </>,
);
