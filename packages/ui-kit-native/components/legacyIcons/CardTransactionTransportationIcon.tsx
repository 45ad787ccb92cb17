/*
 * Draws a map pin with a dashed road winding away below it.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { Lines } from './Lines';

/**
 * Round ends add 1 to both sides of a dash, so 4 on and 4 off looks like 6 on and 2 off.
 */
export const CardTransactionTransportationIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <>
      <Lines
        color={color}
        width={2}
        d="M15 32C8 23 4 18 4 14a11 11 0 0 1 22 0c0 4-4 9-11 18zM11 14a4 4 0 1 0 8 0a4 4 0 1 0 -8 0"
      />
      <Path
        stroke={color}
        strokeWidth={2}
        strokeLinecap="round"
        strokeDasharray="4 4"
        d="M15 38c0 4 2 6.5 6 6.5h16a7 7 0 0 0 0-14h-3a7 7 0 0 1 0-14h4a6 6 0 0 0 6-6V4"
      />
    </>
  ),
});
