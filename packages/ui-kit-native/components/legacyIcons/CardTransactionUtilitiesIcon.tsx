import { Icon } from './legacyIcon';
import { Lines } from './Lines';
import { spanner } from './pieces/spanner';

export const CardTransactionUtilitiesIcon = Icon({
  viewBoxSize: 48,
  IconContentComponent: ({ color }) => <Lines color={color} width={1.3} d={spanner} transform="scale(1.5)" />,
});
