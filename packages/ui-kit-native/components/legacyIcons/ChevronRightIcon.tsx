/*
 * Draws a right chevron as one stroke with round ends and a sharp tip.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const ChevronRightIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => (
    <Path stroke={color} strokeWidth={2} strokeLinecap="round" d="M9.9 4.9L17 12l-7.1 7.1" />
  ),
});
