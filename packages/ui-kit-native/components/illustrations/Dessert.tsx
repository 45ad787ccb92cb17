import { Circle, Path } from 'react-native-svg';
import { pictureByScreenHeight } from './picture';
import { brush } from './pieces/brush';
import { paint } from './pieces/paint';

const cactus =
  brush([146, 92, 25], [143, 170, 27], [146, 262, 24]) +
  brush([72, 134, 14], [72, 168, 15], [92, 190, 14], [130, 194, 12]) +
  brush([222, 112, 13], [222, 146, 14], [204, 166, 13], [160, 172, 12]);

export const Dessert = pictureByScreenHeight(
  320,
  <>
    <Circle cx={242} cy={62} r={30} fill={paint.orange} />
    <Path fill={paint.sage} d={cactus} />
    <Path
      stroke={paint.night}
      strokeWidth={4}
      d="M134 92V120M134 140V176M134 198V236M152 84V106M151 124V160M151 182V214M151 232V258M72 138V156M222 118V136"
    />
    <Path stroke={paint.orange} strokeWidth={12} d="M30 284Q150 272 292 282" />
    <Path
      stroke={paint.night}
      strokeWidth={4}
      d="M250 240C240 240 240 226 251 225C266 224 270 246 252 250C228 254 222 218 250 212"
    />
  </>,
);
