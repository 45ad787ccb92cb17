/*
 * Draws a gift box with a ribbon and two bow loops, all in one stroked path.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const InviteIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Path
      stroke={color}
      strokeWidth={2}
      d="M3 9h18v11H3zM12 9v11M3 14h18M11 8H8.5A2.5 2.5 0 1 1 11 5.5zM13 8h2.5A2.5 2.5 0 1 0 13 5.5z"
    />
  ),
});
