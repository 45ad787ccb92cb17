/*
 * Draws a left arrow as one closed outline, so it is filled, not stroked.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const ArrowLeftIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Path d="M20 11v2H8l5.5 5.5-1.42 1.42L4.16 12l7.92-7.92L13.5 5.5 8 11z" fill={color} />
  ),
});
