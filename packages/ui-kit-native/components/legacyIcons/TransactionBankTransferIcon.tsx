import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const TransactionBankTransferIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M24 4l20 10.5H4zM5 18.5h38M9 18.5v19M16.5 18.5v19M23 18.5v19M25 18.5v19M31.5 18.5v19M39 18.5v19M7 37.5h34l3 6.5H4z"
    />
  ),
});
