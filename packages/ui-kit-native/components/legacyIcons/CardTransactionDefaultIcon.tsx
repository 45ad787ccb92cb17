import { Icon } from './legacyIcon';
import { Lines } from './Lines';

export const CardTransactionDefaultIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => (
    <Lines
      color={color}
      width={2}
      d="M7 10h25v33l-4.2-3-4.1 3-4.2-3-4.2 3-4.1-3L7 43zM11.5 15v6M15 15v6M16.6 15v6M20.1 15v6M23.6 15v6M27.1 15v6M11.5 26h6M11.5 30.5h15.5M11.5 35h10M13.5 6V4H41v33.5h-5"
    />
  ),
});
