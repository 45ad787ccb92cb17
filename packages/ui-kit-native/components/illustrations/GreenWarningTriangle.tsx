import { Path } from 'react-native-svg';
import { resizablePicture } from './picture';
import { brush } from './pieces/brush';
import { paint } from './pieces/paint';

export const GreenWarningTriangle = resizablePicture(
  160,
  <>
    <Path stroke={paint.forest} strokeWidth={11} d="M14 76L54 48L22 106L66 78L30 138L70 116" />
    <Path fill={paint.moss} stroke={paint.moss} strokeWidth={14} d="M82 40L108 119H35z" />
    <Path fill={paint.lime} stroke={paint.lime} strokeWidth={14} d="M89 40L134 122H44z" />
    <Path fill={paint.light} d={brush([89, 62, 5.5], [89, 90, 3.2]) + brush([89, 106, 5])} />
    <Path stroke="black" strokeWidth={4} d="M106 26L113 15M117 38L130 31" />
  </>,
);
