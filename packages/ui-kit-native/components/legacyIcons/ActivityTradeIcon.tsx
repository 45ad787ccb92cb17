import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const ActivityTradeIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M6 16a10 10 0 0 1 17.5-6.6M24 4.5v5.5h-5.5M26 16a10 10 0 0 1-17.5 6.6M8 27.5V22h5.5"
    />
  ),
});
