/*
 * Draws a long left arrow with strokes. The tip sits at x 0.8, half the line width, so its round
 * end just touches the edge.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const ArrowLongLeftIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <Path
      d="M.8 16.56h30M5.8 21.56l-5-5 5-5"
      stroke={color}
      strokeWidth={1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  ),
});
