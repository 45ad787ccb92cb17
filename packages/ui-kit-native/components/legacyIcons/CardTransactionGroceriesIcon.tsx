/*
 * Draws a shopping basket with ribs and hoops. Both ends of the handle rest on the rim at y 19.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const CardTransactionGroceriesIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M6 19h36a2.5 2.5 0 0 1 0 5H6a2.5 2.5 0 0 1 0-5zM7 24l4 17h26l4-17M15.5 24l1.8 17M24 24v17M32.5 24l-1.8 17M8.3 29.5h31.4M9.7 35.3h28.6M10 19L24 7l14 12"
    />
  ),
});
