import { G, Path, Rect } from 'react-native-svg';
import { pictureByScreenHeight } from './picture';
import { brush } from './pieces/brush';
import { paint } from './pieces/paint';

const palm = brush([196, 320, 30], [188, 262, 36], [176, 214, 44]);
const fingers =
  brush([214, 142, 9.5], [226, 147, 10]) +
  brush([212, 168, 10], [228, 172, 10.5]) +
  brush([212, 194, 10], [227, 198, 10.5]) +
  brush([214, 219, 9], [224, 223, 10]);
const thumb = brush([110, 150, 9], [104, 176, 11], [112, 214, 17], [150, 262, 24]);

export const IdVerificationPhone = pictureByScreenHeight(
  320,
  <>
    <Path stroke={paint.lilac} strokeWidth={24} d="M36 236L108 196L56 282L272 214L226 286" />
    <Path fill={paint.orange} d={palm} />
    <G transform="rotate(4 160 140)">
      <Rect x={106} y={36} width={110} height={206} rx={16} fill={paint.night} />
      <Rect x={114} y={52} width={94} height={172} rx={6} fill={paint.mist} />
      <Path fill={paint.lilac} d="M118 224C118 192 138 182 161 182S204 192 204 224z" />
      <Path fill={paint.night} d={brush([161, 84, 13]) + brush([161, 118, 29], [161, 126, 29])} />
      <Path fill={paint.orange} d={brush([161, 130, 21], [161, 142, 19]) + brush([161, 160, 9], [161, 184, 10])} />
      <Path fill={paint.night} d="M139 126Q142 106 162 108Q180 108 183 126Q164 124 156 114Q150 124 139 126z" />
      <Path
        stroke={paint.blue}
        strokeWidth={3}
        d="M143 134a7.5 7.5 0 1 0 15 0a7.5 7.5 0 1 0-15 0M164 134a7.5 7.5 0 1 0 15 0a7.5 7.5 0 1 0-15 0M158 133Q161 131 164 133"
      />
      <Path stroke={paint.night} strokeWidth={2.5} d="M154 151Q161 157 168 151" />
    </G>
    <Path fill={paint.orange} d={fingers + thumb} />
    <Path stroke={paint.night} strokeWidth={5} d="M78 66L62 56M84 44L76 28M72 90L54 88" />
  </>,
);
