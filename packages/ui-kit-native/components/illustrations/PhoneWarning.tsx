import { Circle, G, Path, Rect } from 'react-native-svg';
import { picture } from './picture';
import { brush } from './pieces/brush';
import { paint } from './pieces/paint';

export const PhoneWarning = picture(
  [320, 320],
  <>
    <Path stroke={paint.grass} strokeWidth={28} d="M44 142L132 62L60 232L252 78L172 262L278 178" />
    <G transform="rotate(8 160 160)">
      <Rect x={98} y={40} width={124} height={240} rx={20} fill={paint.ink} />
      <Path stroke="#F8F7F3" strokeWidth={4} d="M148 56H172M142 266H178" />
      <Circle cx={160} cy={158} r={43} fill={paint.lime} />
      <Path fill="white" d={brush([160, 136, 6.5], [160, 164, 4]) + brush([160, 181, 5.6])} />
    </G>
  </>,
);
