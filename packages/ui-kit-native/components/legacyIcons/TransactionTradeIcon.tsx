import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const TransactionTradeIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines color={color} width={2} d="M7 24a17 17 0 0 1 30-11M38 4v9.5h-9.5M41 24a17 17 0 0 1-30 11M10 44v-9.5h9.5" />
  ),
});
