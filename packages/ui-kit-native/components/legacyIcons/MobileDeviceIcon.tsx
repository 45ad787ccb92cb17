/*
 * Draws a phone. The button is a line of length 0.01, whose round ends make it a dot.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const MobileDeviceIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={1}
      d="M8 1.5h8A1.5 1.5 0 0 1 17.5 3v18a1.5 1.5 0 0 1-1.5 1.5H8A1.5 1.5 0 0 1 6.5 21V3A1.5 1.5 0 0 1 8 1.5zM6.5 4.5h11M6.5 19.5h11M11.5 3h1M12 21v.01"
    />
  ),
});
