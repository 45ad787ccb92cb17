import { Circle, Path } from 'react-native-svg';
import { bitcoin } from '../Icons/paths';
import { picture } from './picture';
import { blob, brush } from './pieces/brush';
import { paint } from './pieces/paint';
import { DrawnCoin } from './pieces/signs';

const body = blob(
  [62, 190],
  [84, 140],
  [140, 116],
  [200, 122],
  [242, 152],
  [256, 196],
  [236, 242],
  [180, 262],
  [110, 256],
  [74, 232],
);
const nearLegs = brush([112, 236, 19], [110, 278, 13]) + brush([206, 236, 19], [208, 278, 13]);
const farLegs = brush([142, 240, 17], [142, 272, 12]) + brush([178, 240, 17], [178, 272, 12]);

export const Pig = picture(
  [327, 327],
  <>
    <Path stroke={paint.mint} strokeWidth={26} d="M36 232L104 158L74 288L196 168L170 292L292 196L262 282" />
    <Path
      stroke={paint.ink}
      strokeWidth={5}
      d="M66 186C44 190 36 168 50 164C62 162 62 182 46 180C34 178 30 166 34 158"
    />
    <Path fill="#FDAD95" d={farLegs} />
    <Path fill={paint.coral} d={body + nearLegs + brush([250, 200, 26], [272, 202, 20])} />
    <Path fill={paint.peach} d={brush([281, 194, 10], [281, 210, 10])} />
    <Path
      stroke={paint.ink}
      strokeWidth={4}
      d="M278 200V204M285 200V204M256 219Q248 228 237 224M140 136Q160 130 180 134"
    />
    <Path fill="#FDAD95" d="M196 128C200 108 216 98 232 100C236 118 232 138 218 148Q200 146 196 128z" />
    <Circle cx={236} cy={174} r={5.5} fill={paint.ink} />
    <DrawnCoin color={paint.forest} face={paint.mint} sign={bitcoin} at={[158, 74]} turn={-14} scale={1.4} />
    <Path stroke={paint.ink} strokeWidth={4} d="M114 60L102 52M110 84L97 86M204 58L215 49M207 82L220 85" />
  </>,
);
