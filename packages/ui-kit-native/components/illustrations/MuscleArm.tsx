import { Path } from 'react-native-svg';
import { resizablePicture } from './picture';
import { blob, brush } from './pieces/brush';
import { paint } from './pieces/paint';

const arm =
  brush([54, 50, 12], [44, 78, 15], [36, 106, 17], [40, 122, 17]) +
  brush([40, 122, 17], [66, 124, 21], [100, 120, 25], [130, 124, 25]) +
  blob([52, 116], [64, 88], [86, 78], [106, 90], [122, 108], [86, 116]);
const fist = blob([42, 48], [44, 30], [60, 24], [80, 28], [86, 42], [80, 56], [62, 62], [46, 60]);

export const MuscleArm = resizablePicture(
  160,
  <>
    <Path fill={paint.coral} d={arm + fist} />
    <Path fill={paint.ink} d="M122 94Q140 90 156 93Q159 122 156 153Q140 155 122 151Q114 122 122 94z" />
    <Path
      stroke={paint.ink}
      strokeWidth={3.2}
      d="M62 31V42M71 31.5V42M80 34.5V43M58 50Q64 42 84 44M62 104Q64 92 76 88M46 104Q52 110 60 110"
    />
    <Path fill={paint.lime} d="M92 122C76 112 80 98 89 101Q92 102 93 106Q95 102 99 101.5C108 100 110 114 92 122z" />
    <Path stroke={paint.ink} strokeWidth={4} d="M42 15L36 6M64 13V3M87 16L94 7" />
  </>,
);
