/*
 * Draws half a pig beside a vertical line, with a percentage ring behind it. The two blue mounds
 * end at y = 149, just where the ground line at 149.4 covers their base.
 */
import { Path } from 'react-native-svg';
import { blue, navy } from './pieces/blues';
import { HalfPig, PercentageRing } from './pieces/PiggyBank';
import { scene } from './scene';

export const FancyPiggyInterestIcon = scene(
  { id: 'piggy-interest', disc: [96, 96] },
  <>
    <PercentageRing at="translate(114.6 96.2) scale(1.1)" />
    <Path fill={blue} d="M37 149C37 136 43 129 52 129S68 138 68 149zM81 149C81 141 85 137 91 137S101 142 101 149z" />
    <HalfPig at="translate(-10.2 -17.2) scale(1.1255)" />
    <Path stroke={navy} d="M28 149.4H165M98.2 45V144" />
  </>,
);
