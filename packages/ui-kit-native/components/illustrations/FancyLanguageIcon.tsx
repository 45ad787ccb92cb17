/*
 * Draws two overlapping speech bubbles, one reading HALLO and the other HELLO. The second bubble
 * is mirrored, but its letters are drawn outside it in canvas coordinates, so they still read left
 * to right.
 */
import { Circle, Path } from 'react-native-svg';
import { blue, coinNavy, navy, white } from './pieces/blues';
import { star } from './pieces/shapes';
import { SpeechBubble } from './pieces/SpeechBubble';
import { scene } from './scene';

/**
 * In the bubble's own coordinates: the top edge is broken between x 14.6 and 22.9 and between 40.2
 * and 58.8.
 */
const openAbove =
  'M22.9 0H40.2M58.8 0H103a8 8 0 0 1 8 8V34.3a8 8 0 0 1-8 8H27.1L15.4 56V42.3H8a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8H14.6';
/**
 * The bottom edge is broken from x 41.7 to 72.6. Mirrored by 172 - x, that becomes 99.4 to 130.3
 * on the canvas, where the star at 114.5 sits.
 */
const openBelow =
  'M72.6 42.3H103a8 8 0 0 0 8-8V8a8 8 0 0 0-8-8H8a8 8 0 0 0-8 8V34.3a8 8 0 0 0 8 8H15.4V56L27.1 42.3H41.7';

/**
 * The const assertion keeps the cap and join values as literal types rather than plain strings
 * when they are spread into Path.
 */
const letters = { stroke: navy, strokeWidth: 3, strokeLinecap: 'butt', strokeLinejoin: 'miter' } as const;

export const FancyLanguageIcon = scene(
  { disc: [96, 96] },
  <>
    <SpeechBubble at="translate(21 61)" lines={openAbove} />
    <Path
      {...letters}
      d="M43.5 89.3V76.2M52 89.3V76.2M43.5 82.7H52M56.8 89.3L61.5 77.5H63L67.7 89.3M58.5 85.5H66M72.5 76.2V87.8H79.5M83.5 76.2V87.8H90.5M94.5 82.7a6.5 5.2 0 1 0 13 0a6.5 5.2 0 1 0-13 0z"
    />
    <SpeechBubble at="matrix(-1 0 0 1 172 89)" lines={openBelow} fieldOpacity={0.3} />
    <Path
      {...letters}
      d="M85.5 117.3V104.2M94 117.3V104.2M85.5 110.7H94M107 105.7H100V115.8H107M100 110.7H106M112.5 104.2V115.8H119.5M123.5 104.2V115.8H130.5M134.5 110.7a6.5 5.2 0 1 0 13 0a6.5 5.2 0 1 0-13 0z"
    />
    <Path fill={white} stroke={coinNavy} d={star(114.5, 137, 6.9)} />
    <Circle cx={144.5} cy={75.5} r={2.5} fill={blue} stroke={coinNavy} />
  </>,
);
