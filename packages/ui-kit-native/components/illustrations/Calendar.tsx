import { Path } from 'react-native-svg';
import { picture } from './picture';
import { brush } from './pieces/brush';
import { paint } from './pieces/paint';

const leaves =
  brush([128, 62, 4], [118, 42, 8], [104, 22, 8]) +
  brush([134, 62, 4], [136, 40, 9], [138, 17, 9]) +
  brush([140, 64, 4], [154, 46, 8], [170, 32, 8]);

const days = [0, 1, 2, 3, 4].map((column) => column * 20 + 37);
const row = (y: number, height: number) => days.map((x) => `M${x} ${y}h13v${height}h-13z`).join('');

export const Calendar = picture(
  [190, 190],
  <>
    <Path fill={paint.grass} d={leaves} />
    <Path fill="#B3EF8A" d="M136 54L168 160H140z" />
    <Path fill={paint.lime} d="M30 52Q24 52 24 58V160Q24 166 30 166H139Q145 166 145 160L142 58Q142 52 136 52z" />
    <Path fill={paint.light} d={row(74, 6) + row(92, 14) + row(115, 14) + row(138, 14)} />
    <Path fill={paint.forest} d="M97 115h13v14h-13z" />
    <Path stroke={paint.forest} strokeWidth={6} d="M54 42V61M112 42V61" />
  </>,
);
