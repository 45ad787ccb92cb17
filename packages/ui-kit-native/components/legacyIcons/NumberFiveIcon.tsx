import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const NumberFiveIcon = Icon({
  viewBoxSize: 56,
  IconContentComponent: ({ color }) => (
    <Path stroke={color} strokeWidth={3.4} d="M33.5 19.3h-9.7l-.6 8.5c4.5-2.4 10.9-1 10.9 4 0 5.3-8 6.4-12.7 3" />
  ),
});
