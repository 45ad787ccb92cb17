import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const TinyUpArrow = Icon({
  viewBoxSize: 16,
  IconContentComponent: ({ color }) => <Path fill={color} d="M8 5l6 6H2z" />,
});
