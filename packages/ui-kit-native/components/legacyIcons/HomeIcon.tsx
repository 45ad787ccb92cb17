/*
 * Draws a house outline. Size and stroke are picked together at load: 3 wide on iOS, 2 on a
 * smaller house elsewhere.
 */
import { Platform } from 'react-native';
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

const house =
  Platform.OS === 'ios'
    ? { d: 'M2.5 7V21.5H21.5V7L12 2.5L2.5 7Z', strokeWidth: 3 }
    : { d: 'M4 8.5V20H20V8.5L12 4L4 8.5Z', strokeWidth: 2 };

export const HomeIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => <Path {...house} stroke={color} />,
});
