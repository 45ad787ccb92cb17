/*
 * Draws the tray piece with a turn of 180.
 */
import { Icon } from './legacyIcon';
import { Tray } from './pieces/Tray';

export const DepositIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => <Tray color={color} turn={180} />,
});
