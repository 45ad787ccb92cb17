/*
 * Draws a three as one open curve. The two bows meet in the middle, at (26.5, 27.6).
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const NumberThreeIcon = Icon({
  viewBoxSize: 56,
  IconContentComponent: ({ color }) => (
    <Path
      stroke={color}
      strokeWidth={3.4}
      d="M21.7 21.5c3.8-3.7 11.6-2.6 11.6 1.9 0 2.9-2.6 4.2-6.8 4.2 4.7 0 7.8 1.3 7.8 4.6 0 5-8.5 6.4-13.2 2.5"
    />
  ),
});
