import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const WalletOpenIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => <Lines color={color} width={3} d="M16 7v18M7 16h18" />,
});
