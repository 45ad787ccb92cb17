import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const TinyCheckIcon = Icon({
  viewBoxSize: 16,
  IconContentComponent: ({ color }) => <Path stroke={color} strokeWidth={3} d="M3 7l4 3.5L13 4" />,
});
