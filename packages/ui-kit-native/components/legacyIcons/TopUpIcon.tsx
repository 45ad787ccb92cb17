import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const TopUpIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => <Lines color={color} width={1.5} d="M12 1.8v19.9M2 11.7h20" />,
});
