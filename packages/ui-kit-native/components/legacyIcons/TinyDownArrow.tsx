import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const TinyDownArrow = Icon({
  viewBoxSize: 16,
  IconContentComponent: ({ color }) => <Path fill={color} d="M8 11L2 5h12z" />,
});
