import Svg, { Circle, Path } from 'react-native-svg';
import { outline, palette } from './pieces/palette';

export const Warning = () => (
  <Svg width={192} height={192} viewBox="0 0 192 192" fill="none">
    <Circle cx={96} cy={96} r={72} fill={palette.mint} />
    <Path d="M84 49Q96 28 108 49L153 127Q164 147 141 147H51Q28 147 39 127z" fill={palette.mandarin} {...outline} />
    <Path d="M96 72V106" {...outline} strokeWidth={9} />
    <Circle cx={96} cy={125} r={5.5} fill={palette.ink} />
    <Path d="M124 36L132 24M137 50L150 43" {...outline} />
  </Svg>
);
