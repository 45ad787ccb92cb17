/*
 * Draws a four in one stroke, from the foot up.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const NumberFourIcon = Icon({
  viewBoxSize: 56,
  IconContentComponent: ({ color }) => <Path stroke={color} strokeWidth={3.4} d="M31 38.4V19.3h-.8L21.8 33h14" />,
});
