import { Path } from 'react-native-svg';
import { resizablePicture } from './picture';
import { paint } from './pieces/paint';

export const Document = resizablePicture(
  200,
  <>
    <Path stroke={paint.moss} strokeWidth={30} d="M30 128L92 60M72 168L172 62" />
    <Path fill="#56B418" d="M70 36L148 30L156 146L78 154z" />
    <Path fill={paint.lime} d="M58 44L136 38L146 156L66 164z" />
    <Path stroke={paint.light} strokeWidth={4} d="M72 61L92 59M77 141L104 138.5M112 138L117 137.5" />
    <Path stroke={paint.ink} strokeWidth={5} d="M74 78L122 74M75 92L123 88M76 106L124 102M77 120L106 117.5" />
  </>,
);
