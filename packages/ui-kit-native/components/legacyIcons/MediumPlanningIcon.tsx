/*
 * Draws a clock. Both hands are one line that bends at the centre, (16, 16).
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const MediumPlanningIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <Path
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      d="M29 16a13 13 0 1 1-26 0a13 13 0 1 1 26 0M16 7.5V16l4.2 4.2"
    />
  ),
});
