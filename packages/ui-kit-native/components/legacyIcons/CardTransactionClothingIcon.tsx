/*
 * Draws the shopping bags piece in the caller's color, at its own line width.
 */
import { Icon } from './legacyIcon';
import { ShoppingBags } from './pieces/ShoppingBags';

export const CardTransactionClothingIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => <ShoppingBags color={color} />,
});
