/*
 * Draws a bell in outline. The ring on top ends at y 8, where the body starts, and the clapper is
 * an open half circle.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const BellIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M21.5 5.5a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0M24 8c-8 0-12 5.5-12 13v6.5c0 4-2 6.5-5.5 9C12 39 18 40 24 40s12-1 17.5-3.5c-3.5-2.5-5.5-5-5.5-9V21c0-7.5-4-13-12-13zM11.5 31.5c4 1.3 8 2 12.5 2s8.5-.7 12.5-2M18.5 40a5.5 5.5 0 0 0 11 0"
    />
  ),
});
