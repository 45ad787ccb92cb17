import { Icon } from './legacyIcon';
import { Tray } from './pieces/Tray';

export const WithdrawalIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => <Tray color={color} />,
});
