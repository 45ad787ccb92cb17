import { Path } from 'react-native-svg';
import { pictureByScreenWidth } from './picture';
import { brush } from './pieces/brush';
import { paint } from './pieces/paint';

const legs =
  brush([146, 232, 19], [134, 176, 15], [132, 130, 14], [124, 92, 9]) +
  brush([126, 92, 9], [112, 76, 8.5], [92, 72, 7]) +
  brush([180, 232, 19], [192, 178, 15], [192, 132, 14], [202, 96, 9]) +
  brush([201, 96, 9], [214, 80, 8.5], [234, 78, 7]);
const splashes =
  brush([112, 230, 9], [84, 190, 7], [62, 176, 9]) +
  brush([96, 236, 9], [66, 216, 6], [44, 218, 7]) +
  brush([214, 230, 9], [244, 190, 7], [266, 178, 9]) +
  brush([230, 236, 9], [262, 216, 6], [284, 220, 7]) +
  brush([163, 228, 9], [163, 190, 5], [163, 168, 8]);

export const PoolJump = pictureByScreenWidth(
  327,
  <>
    <Path
      stroke={paint.blue}
      strokeWidth={7}
      d="M36 252a127 34 0 1 0 254 0a127 34 0 1 0-254 0M66 248a97 22 0 1 0 194 0a97 22 0 1 0-194 0"
    />
    <Path fill={paint.orange} d={legs} />
    <Path fill={paint.pink} d={brush([112, 244, 14], [163, 250, 18], [214, 244, 14])} />
    <Path fill={paint.blue} d={splashes} />
    <Path
      stroke={paint.night}
      strokeWidth={4}
      d="M126 150Q134 154 142 149M184 152Q192 156 201 150M92 66L84 62M234 72L242 67"
    />
  </>,
);
