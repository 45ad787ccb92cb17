/*
 * Draws a price tag with a hole and three short marks. A second tag behind it is an open line that
 * shows just its outer edge.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const CardTransactionRetailIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M9 19a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0M5 14v11.5L23.5 44a2.5 2.5 0 0 0 3.5 0l10.5-10.5a2.5 2.5 0 0 0 0-3.5L19 11.5H7.5A2.5 2.5 0 0 0 5 14zM19.5 23l5 5M16 26.5l5 5M23 19.5l5 5M14.5 6H26l18.3 18.3a2.5 2.5 0 0 1 0 3.5L41 31"
    />
  ),
});
