/*
 * Draws two pages, the front one with a folded corner and text. The back page is an open line that
 * stops near the front one.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const CopyIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={1}
      d="M12.3 6.5H5A1.5 1.5 0 0 0 3.5 8v13A1.5 1.5 0 0 0 5 22.5h9a1.5 1.5 0 0 0 1.5-1.5V9.8L12.3 6.5v3.3h3.2M6.5 10.5h2M6.5 13.5h6M6.5 16.5h6M6.5 19.5h4M8.5 4.5V3A1.5 1.5 0 0 1 10 1.5h7.3l3.2 3.3V16a1.5 1.5 0 0 1-1.5 1.5h-1.5M17.3 1.5v3.3h3.2"
    />
  ),
});
