import { Ellipse, Path } from 'react-native-svg';
import { vaultPicture } from './picture';
import { brush } from './pieces/brush';
import { HoldingHand } from './pieces/HoldingHand';
import { paint } from './pieces/paint';

const frond =
  brush([106, 113, 1.6], [85.5, 89, 3.2], [68, 60.2, 7.6]) +
  brush([107, 113, 1.6], [96.5, 91, 2.4], [85.7, 65, 5.9]) +
  brush([108, 113, 1.6], [104, 93, 2], [99.6, 71.7, 4.8]) +
  brush([110, 113, 1.6], [110.5, 94, 2], [110.3, 80, 3.4]);

const leaves =
  'M210.7 234.5C198 206 178 186 166 168C156 152 171 143 181 155C198 175 219 202 230.7 234.5z' +
  'M231 234.5C220 196 196 160 179 128C171 111 186 104 195 116C208 136 222 160 234 180C232 156 222 136 211 114C206 99 220 94 227 106C244 136 258 160 266 190V234.5z';

const words = [82, 102, 122, 154, 174, 191]
  .flatMap((y) => [129, 161, 193, 225].map((x) => `M${x + 2} ${y + 2}h24v7h-24z`))
  .join('');

export const HandPaperBackupImage = vaultPicture(
  <>
    <Path fill={paint.forest} d={frond} />
    <Path fill={paint.leaf} d="M111.3 61.8L261 56.1Q267 56 267.5 62L265.5 234.5H114.5z" />
    <Path fill={paint.mint} d={leaves} />
    <Path fill={paint.leaf} d="M249 234.5L222.4 190.7L256 234.5zM247 167.4L266 189V200z" />
    <Path fill={paint.ink} stroke={paint.ink} strokeWidth={3.5} d={words} />
    <HoldingHand skin={paint.orange} nail={paint.night} />
    <Ellipse cx={83.5} cy={268.5} rx={20} ry={5.5} transform="rotate(16 83.5 268.5)" fill={paint.night} />
    <Path fill={paint.night} d={brush([137.5, 190, 2.4], [124, 222, 1.9], [102, 247, 1.6])} />
  </>,
);
