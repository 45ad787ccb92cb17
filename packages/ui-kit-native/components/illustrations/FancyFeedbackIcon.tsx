/*
 * Draws a white panel with text lines, crossed by a speech bubble that holds a row of five stars.
 */
import { Path } from 'react-native-svg';
import { navy, white } from './pieces/blues';
import { star } from './pieces/shapes';
import { SpeechBubble } from './pieces/SpeechBubble';
import { scene } from './scene';

/**
 * The panel outline runs from x 86.4 round to 95.2 without closing, which leaves an 8.8 gap in its
 * top edge. The stars are joined into one path string.
 */
export const FancyFeedbackIcon = scene(
  { id: 'feedback', disc: [96, 96] },
  <>
    <Path
      fill={white}
      stroke={navy}
      d="M86.4 48H81.5a5.5 5.5 0 0 0-5.5 5.5V134.5a5.5 5.5 0 0 0 5.5 5.5H128.5a5.5 5.5 0 0 0 5.5-5.5V53.5a5.5 5.5 0 0 0-5.5-5.5H95.2"
    />
    <Path stroke={navy} d="M86 61.5H126M86 114.5H126M86 128.5H126" />
    <SpeechBubble at="translate(36 67)" />
    <Path
      fill={navy}
      stroke={navy}
      strokeWidth={1.4}
      d={[54.5, 72.7, 91.7, 109.8, 127.9].map((x) => star(x, 87.5, 8.1)).join('')}
    />
  </>,
);
