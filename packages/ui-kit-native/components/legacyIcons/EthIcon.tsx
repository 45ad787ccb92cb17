/*
 * Draws two filled shapes, with a gap 2.4 high between them.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const EthIcon = Icon({
  viewBoxSize: 32,
  IconContentComponent: ({ color }) => <Path fill={color} d="M16 2.5l9 14.3-9 5.2-9-5.2zM7 19.2l9 5.2 9-5.2L16 30z" />,
});
