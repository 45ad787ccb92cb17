import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const KeyIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <>
      <Path stroke={color} strokeWidth={2.5} d="M11.5 8.5a3.2 3.2 0 1 0 6.4 0a3.2 3.2 0 1 0 -6.4 0" />
      <Path stroke={color} strokeWidth={3} d="M12.100 11.1l-7 7" />
      <Path stroke={color} strokeWidth={2} d="M7.200 15.600l2.800 2.800M9.800 13l2.600 2.600" />
    </>
  ),
});
