import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const TransactionBankTransferIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M24 4l20 10.5H4zM5 18.5h38M9 22v12M16.5 22v12M23 22v12M25 22v12M31.5 22v12M39 22v12M7 37.5h34l3 6.5H4z"
    />
  ),
});
