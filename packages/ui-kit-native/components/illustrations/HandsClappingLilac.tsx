import Svg, { Circle, G, Path } from 'react-native-svg';
import { Colors } from '../tokens/Colors';
import { outline, palette } from './pieces/palette';

/** An open hand above its wrist at the origin, the thumb on the left. */
const hand =
  'M-8-74.7l-.5-23.1c0-4.3 3.5-7.9 7.8-7.7 3.9.2 7.1 3.4 7.2 7.3l.4 16.5 .6-12.7c.3-4.2 4.1-7.5 8.4-7 3.9.4 6.8 3.9 6.6 7.8l-1.5 29.7 3.4-15.5c.8-3.5 4.2-5.8 7.7-5.3 3.8.7 6.2 4.4 5.5 8.1l-7 32-.8 2.1c1.2 9.8.2 20-1.7 29.7-.5 2.3-1 4.6-1.6 6.9-.5 1.9-.8 3.6-2.2 5.1-4 4.2-11.2 5.1-16.7 5.3-5.4.2-10.9-.3-16.1-1.9-3.4-1.1-7-2.8-9.3-5.7-2-2.5-2.2-5.2-2.5-8.2-.1-2.4-.3-4.7-.4-7.1l-21.3-29.2c-2.4-3.3-1.7-8 1.6-10.4 3.3-2.5 8-1.7 10.4 1.6l10.2 13.9 .9-4.9c-.9-1.1-1.4-2.4-1.6-3.8l-4-36c-.4-3.9 2.4-7.6 6.3-8.2 4.2-.7 8.1 2.4 8.7 6.6z';

export const HandsClappingLilac = () => (
  <Svg width={192} height={192} viewBox="0 0 192 192" fill="none">
    <Circle cx={96} cy={96} r={72} fill={palette.mint} />
    <G fill={Colors.get('primaryLilac')} {...outline} strokeWidth={3.5}>
      <Path d={hand} transform="translate(98 152) rotate(-8) scale(-1.15 1.15)" />
      <Path d={hand} transform="translate(126 156) rotate(-34) scale(1.15)" />
    </G>
    <Path d="M62 30L56 18M86 26L88 13M42 45L31 37" {...outline} />
  </Svg>
);
