import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const ChevronRightIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => <Lines color={color} width={2} d="M9.9 4.9L17 12l-7.1 7.1" />,
});
