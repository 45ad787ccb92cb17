/*
 * Draws a two in one stroke, the curve running straight into the base.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const NumberTwoIcon = Icon({
  viewBoxSize: 56,
  IconContentComponent: ({ color }) => (
    <Path stroke={color} strokeWidth={3.4} d="M22 24c.5-6.4 11.8-6.2 11.8-.3 0 4.3-5.8 7.6-10.3 13h12" />
  ),
});
