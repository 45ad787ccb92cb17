import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const TransactionGiftIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: () => (
    <Lines
      color="#5A85D7"
      width={2}
      d="M4 14h40v8H4zM7 22v23h34V22M24 14v31M7 33.5h34M24 13.5C20 4 9.5 1 9.5 7.5c0 5 7.5 6 14.5 6s14.5-1 14.5-6C38.5 1 28 4 24 13.5zM24 13.5c-1.5 5.5-4.5 10-9 13M24 13.5c1.5 5.5 4.5 10 9 13"
    />
  ),
});
