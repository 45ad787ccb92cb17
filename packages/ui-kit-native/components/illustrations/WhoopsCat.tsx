import { G, Path } from 'react-native-svg';
import { dimensions } from '../layout/dimensions';
import { picture } from './picture';
import { blob, brush } from './pieces/brush';
import { paint } from './pieces/paint';

const body =
  brush(
    [238, 262, 10],
    [236, 214, 17],
    [214, 152, 31],
    [166, 126, 33],
    [124, 156, 28],
    [112, 212, 15],
    [100, 262, 10],
  ) +
  brush([200, 262, 9], [202, 216, 14], [204, 170, 20]) +
  brush([134, 262, 9], [136, 216, 14], [140, 160, 20]) +
  brush([222, 158, 14], [258, 132, 10], [268, 90, 9], [246, 62, 8.5], [226, 76, 8]);

export const WhoopsCat = picture(
  [327, 327],
  <>
    <Path stroke={paint.blue} strokeWidth={15} d="M48 276L272 258L74 300L284 284" />
    <Path fill={paint.night} d={body} />
    <Path
      fill={paint.blue}
      d={
        blob([150, 102], [176, 98], [192, 112], [178, 130], [156, 124]) +
        blob([216, 172], [232, 176], [236, 200], [222, 196])
      }
    />
    <G transform="translate(-18 -10)">
      <Path
        fill={paint.night}
        d={`M52 92L74 104H106L126 88L128 140C128 168 108 178 90 178C68 178 50 166 50 140z${blob([70, 122], [60, 133], [70, 144], [80, 133])}${blob([108, 122], [98, 133], [108, 144], [118, 133])}${blob([90, 150], [81, 158], [90, 168], [99, 158])}`}
      />
      <Path fill="black" d={brush([71, 130, 3], [71, 135, 3]) + brush([107, 130, 3], [107, 135, 3])} />
    </G>
  </>,
  () => ['100%', dimensions.hasMediumHeight() ? 200 : 327],
);
