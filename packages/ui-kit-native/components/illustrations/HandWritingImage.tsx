import { vaultPicture } from './picture';
import { WritingHand } from './pieces/WritingHand';
import { Path } from 'react-native-svg';
import { brush } from './pieces/brush';
import { paint } from './pieces/paint';

const leaves =
  brush([112, 182, 3], [86, 155, 5.8], [49.5, 126, 12.8]) +
  brush([112, 182, 3], [87, 169.5, 4.2], [53, 156, 11.6]) +
  brush([112, 182, 3], [95, 182, 3.4], [72, 181.5, 8.8]);

export const HandWritingImage = vaultPicture(
  <>
    <Path fill={paint.forest} d={leaves} />
    <Path stroke={paint.forest} strokeWidth={10} strokeLinecap="butt" d="M77.7 241Q160 242.5 245.7 242" />
    <WritingHand skin={paint.coral} nails={paint.peach} pen={paint.leaf} />
    <Path stroke={paint.ink} strokeWidth={3.6} d="M65 200Q75 213 89 222M44 217.5Q64 227 85 230.5" />
  </>,
);
