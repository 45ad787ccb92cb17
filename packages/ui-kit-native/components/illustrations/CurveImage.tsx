import Svg, { Circle, Path } from 'react-native-svg';
import { outline, palette } from './pieces/palette';

const curve = 'M8 124C48 128 62 92 96 94C132 96 134 118 168 108C214 94 214 40 288 34';

/** A price curve on its way up. */
export const CurveImage = () => (
  <Svg width={327} height={160} viewBox="0 0 327 160" fill="none">
    <Path d={`${curve}V152H8z`} fill={palette.mint} />
    <Path d="M8 152H319" stroke={palette.paleLeaf} strokeWidth={4} strokeLinecap="round" />
    <Path d={curve} {...outline} />
    <Circle cx={288} cy={34} r={10} fill={palette.mandarin} {...outline} />
    <Path d="M307 22L314 17M309 36L318 37M296 14L299 6" {...outline} />
  </Svg>
);
