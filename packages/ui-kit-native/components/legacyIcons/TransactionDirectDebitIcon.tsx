import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const TransactionDirectDebitIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M8 4h32v6H8zM5 10h37.8M5 10v7.5a3.2 3.2 0 0 0 6.3 0a3.2 3.2 0 0 0 6.3 0a3.2 3.2 0 0 0 6.3 0a3.2 3.2 0 0 0 6.3 0a3.2 3.2 0 0 0 6.3 0a3.2 3.2 0 0 0 6.3 0V10M11.3 10v7.5M17.7 10v7.5M24 10v7.5M30.3 10v7.5M36.7 10v7.5M8 22v22M40 22v22M20 44V28h8v16M11.5 27.5H16v5.5h-4.5zM32 27.5h4.5v5.5H32zM3 44h42"
    />
  ),
});
