import { Lines } from './Lines';
import { spanner } from './pieces/spanner';
import { themedIcon } from './themedIcon';

export const AdvancedSettingsIcon = themedIcon({
  Old: ({ color }) => <Lines color={color} width={1.4} d={`${spanner}M5.1 26.9v.1`} />,
  Current: ({ color }) => (
    <Lines color={color} d="M16.9 3a12.1 12.1 0 1 1-5.7 22.8L3 29l3.2-8.2A12.1 12.1 0 0 1 16.9 3z" />
  ),
});
