import { Path } from 'react-native-svg';
import { resizablePicture } from './picture';
import { paint } from './pieces/paint';

export const Document = resizablePicture(
  200,
  <>
    <Path stroke={paint.moss} strokeWidth={30} d="M30 128L92 60M72 168L172 62" />
    <Path fill="#56B418" d="M70 38L144 32L152 147L78 154z" />
    <Path fill={paint.lime} d="M58 44L136 38L146 156L66 164z" />
    <Path stroke={paint.light} strokeWidth={14} d="M75 71.5L118 68M78 111.500L126 107.500M80 131.500L104 129.500" />
    <Path
      stroke={paint.ink}
      strokeWidth={4}
      d="M74 71.500L122 67.500M75.500 91.500L123.500 87.500M77 111.500L125 107.500M78.500 131.500L108 129"
    />
  </>,
);
