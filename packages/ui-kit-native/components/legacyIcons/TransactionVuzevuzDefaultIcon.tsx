import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const TransactionVuzevuzDefaultIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M4 19h40v8H4zM7 27v18h34V27M20 33h8a2.5 2.5 0 0 1 0 5h-8a2.5 2.5 0 0 1 0-5zM10 19V3h16l6 6v10M26 3v6h6M35.5 8H39v11"
    />
  ),
});
