import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const AdjustNetworkFee = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M1.5 3.7h2.9M8.6 3.7h13.9M1.5 11.5h14.8M20.5 11.5h2M1.5 19.3h6.9M12.6 19.3h9.9M4.4 3.7a2.1 2.1 0 1 0 4.2 0a2.1 2.1 0 1 0 -4.2 0M16.3 11.5a2.1 2.1 0 1 0 4.2 0a2.1 2.1 0 1 0 -4.2 0M8.4 19.3a2.1 2.1 0 1 0 4.2 0a2.1 2.1 0 1 0 -4.2 0"
    />
  ),
});
