import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const PlanningIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Lines color={color} width={2} d="M3 12a9 9 0 1 0 18 0a9 9 0 1 0 -18 0M12 7.8V12l1.5 1.5" />
  ),
});
