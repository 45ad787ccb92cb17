import { Lines } from './Lines';
import { themedIcon } from './themedIcon';

export const AdvancedSettingsIcon = themedIcon({
  Old: ({ color }) => (
    <Lines
      color={color}
      width={1.4}
      d="M3.4 25.2L15.5 13A8.5 8.5 0 0 1 26 4.4L21.7 8.7l.9 2.3.7.7 2 .6 4.3-4.3a8.5 8.5 0 0 1-10.6 8.5L6.8 28.6a2.4 2.4 0 1 1-3.4-3.4zM5.1 26.9v.1"
    />
  ),
  Current: ({ color }) => (
    <Lines color={color} d="M16.9 3a12.1 12.1 0 1 1-5.7 22.8L3 29l3.2-8.2A12.1 12.1 0 0 1 16.9 3z" />
  ),
});
