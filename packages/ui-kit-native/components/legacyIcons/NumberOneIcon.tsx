/*
 * Draws a one; the stem ends inside the base line, closing the corner.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const NumberOneIcon = Icon({
  viewBoxSize: 56,
  IconContentComponent: ({ color }) => <Path stroke={color} strokeWidth={3.4} d="M22 24.5l6.3-3.8V37M22 36.7h12.5" />,
});
