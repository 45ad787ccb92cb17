import Svg, { Circle, G, Path } from 'react-native-svg';
import { palette } from './pieces/palette';
import { tavoMark } from './pieces/tavoMark';

export const TavoLoadingImage = () => (
  <Svg width={192} height={192} viewBox="0 0 192 192" fill="none">
    <Circle cx={96} cy={96} r={72} stroke={palette.mint} strokeWidth={10} />
    <Path d="M96 24A72 72 0 0 1 168 96" stroke={palette.leaf} strokeWidth={10} strokeLinecap="round" />
    <G transform="translate(48 48) scale(1.5)">
      <Path d={tavoMark.stem} stroke={palette.ink} strokeWidth={9} strokeLinecap="round" />
      <Path d={tavoMark.leaf} fill={palette.mandarin} />
    </G>
  </Svg>
);
