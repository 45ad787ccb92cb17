/*
 * Draws a bank front in thin lines: a roof triangle, four pillars and two base lines.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const BankTransferIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={1.5}
      d="M12.1 2.8l9.2 5.4H2.8zM6.3 8.6v9.6M10.2 8.6v9.6M14 8.6v9.6M17.8 8.6v9.6M3.9 18.6h16.4M2.8 21.9h18.6"
    />
  ),
});
