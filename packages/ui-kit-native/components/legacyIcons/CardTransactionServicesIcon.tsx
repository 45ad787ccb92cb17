/*
 * Draws two people. The one behind is made of open lines, so nothing shows through the one in
 * front.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const CardTransactionServicesIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M8.5 14a8.5 8.5 0 1 0 17 0a8.5 8.5 0 1 0 -17 0M3 43v-4a11 11 0 0 1 11-11h6a11 11 0 0 1 11 11v4zM27.5 5.8a7.5 7.5 0 1 1 2.3 14.6M30.5 26h3.5a11 11 0 0 1 11 11v5H36"
    />
  ),
});
