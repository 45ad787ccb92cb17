import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const WalletsIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => <Lines color={color} width={2} d="M2 4h20v6H2zM2 14h20v6H2z" />,
});
