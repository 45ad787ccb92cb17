import Svg, { Circle, G, Path } from 'react-native-svg';
import { outline, palette } from './pieces/palette';

export const MegaphoneImage = () => (
  <Svg width={192} height={192} viewBox="0 0 192 192" fill="none">
    <Circle cx={96} cy={96} r={72} fill={palette.mint} />
    <G transform="translate(88 99) rotate(-18)" {...outline}>
      <Path d="M-22 16H-4L2 44A6 6 0 0 1 -4 51H-11A7 7 0 0 1 -18 46z" fill={palette.leaf} />
      <Path d="M-8 -20H-30A20 20 0 0 0 -30 20H-8z" fill={palette.mandarin} />
      <Path d="M-8 -20C12 -22 28 -32 40 -46V46C28 32 12 22 -8 20z" fill={palette.paper} />
      <Path d="M40 -14A14 14 0 0 1 40 14" fill={palette.paleMandarin} />
      <Path d="M4 -10C13 -12 20 -15 26 -20" />
      <Path d="M63 -16C69 -6 69 6 63 16M76 -26C87 -10 87 10 76 26" />
    </G>
  </Svg>
);
