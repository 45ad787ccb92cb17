/*
 * Draws a house with a chimney and a door, whose knob is a tiny line with round ends.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const CardTransactionHouseholdIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M3 24L24 5l21 19M9 18.5V44h30V18.5M32 12V7h5v9.5M19 44V28h10v16M25.8 36.5v.1M9 39h10M29 39h10"
    />
  ),
});
