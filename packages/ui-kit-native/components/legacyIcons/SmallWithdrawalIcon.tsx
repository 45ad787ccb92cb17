import { Icon } from './legacyIcon';
import { OpenTray } from './pieces/OpenTray';

export const SmallWithdrawalIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => <OpenTray color={color} arrow="M12 12.3v-8M8.5 7.7L12 4.2l3.5 3.5" />,
});
