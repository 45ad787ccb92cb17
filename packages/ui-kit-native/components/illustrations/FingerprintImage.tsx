import { G, Path } from 'react-native-svg';
import { vaultPicture } from './picture';
import { paint } from './pieces/paint';

/** A ridge that goes up on the left, round the top and down on the right. */
const arch = (radius: number, left: number, right: number) =>
  `M${-radius} ${left}V-26A${radius} ${radius} 0 0 1 ${radius}-26V${right}`;

const ridges = [
  'M0-26V22',
  arch(9.5, 34, 8),
  'M9.5 24Q9 42 0 54',
  arch(19, 12, 36),
  'M-19 28Q-18 44-13 56M17 52Q12 66 4 74',
  arch(28.5, 40, -8),
  'M28.5 8V26Q28 44 24 54M-26 56Q-20 70-12 76',
  'M-38 20V-26A38 38 0 0 1 10-62.7M22-57A38 38 0 0 1 38-26V32M-37 36Q-35 48-32 54M36 48Q32 62 25 70',
  'M-47.5-6V-26A47.5 47.5 0 0 1-28-64.4M-16-70.7A47.5 47.5 0 0 1 47.5-26V-2M47.5 14Q47 30 44 42M-47.5 10Q-47 26-45 34',
].join('');

export const FingerprintImage = vaultPicture(
  <>
    <Path stroke={paint.mist} strokeWidth={34} d="M74 186L190 110L96 228L252 112L176 222L248 174" />
    <Path stroke={paint.night} strokeWidth={5.7} d="M63 101V53H86M225 53H248V101M248 226V273H225M86 273H63V226" />
    <G transform="translate(155.5 160) rotate(12)">
      <Path stroke={paint.blue} strokeWidth={4.6} d={ridges} />
    </G>
  </>,
);
