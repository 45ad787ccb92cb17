import { vaultPicture } from './picture';
import { WritingHand } from './pieces/WritingHand';
import { Path } from 'react-native-svg';
import { brush } from './pieces/brush';
import { paint } from './pieces/paint';

const leaves =
  brush([112, 182, 3], [86, 155, 6.5], [49.5, 127, 13.8]) +
  brush([112, 182, 3], [87, 170, 4.6], [53, 155.5, 12.5]) +
  brush([112, 182, 3], [95, 182, 3.8], [73, 180.5, 9.5]);

export const HandWritingImage = vaultPicture(
  <>
    <Path fill={paint.forest} d={leaves} />
    <Path stroke={paint.forest} strokeWidth={10} strokeLinecap="butt" d="M77.7 241Q160 242.5 245.7 242" />
    <WritingHand skin={paint.coral} nails={paint.peach} pen={paint.leaf} />
    <Path stroke={paint.ink} strokeWidth={3.6} d="M65 200Q75 213 89 222M44 217.5Q64 227 85 230.5" />
  </>,
);
