import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const TickIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: () => <Lines color="#00ADEE" width={2} d="M20 6L9 17l-5-5" />,
});
