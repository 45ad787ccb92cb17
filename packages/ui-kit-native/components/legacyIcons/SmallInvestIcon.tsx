import { Icon } from './legacyIcon';
import { OpenTray } from './pieces/OpenTray';

export const SmallInvestIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => <OpenTray color={color} arrow="M12 4.3v8M8.5 9l3.5 3.5L15.5 9" />,
});
