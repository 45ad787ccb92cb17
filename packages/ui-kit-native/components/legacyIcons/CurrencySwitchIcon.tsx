/*
 * Draws two arrows side by side, the left one pointing down and the right one up.
 */
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const CurrencySwitchIcon = Icon({
  viewBoxSize: 18,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={1.6}
      d="M4.5 2.8v10.4M1.8 10.5l2.7 2.7 2.7-2.7M13.5 13.2V2.8M10.8 5.5l2.7-2.7 2.7 2.7"
    />
  ),
});
