import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const TransactionSalaryIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M16.5 12V7a2 2 0 0 1 2-2h11a2 2 0 0 1 2 2v5M5 12h38a2 2 0 0 1 2 2v27a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V14a2 2 0 0 1 2-2zM3 26h8M17 26h14M37 26h8M11 22h6v8h-6zM31 22h6v8h-6z"
    />
  ),
});
