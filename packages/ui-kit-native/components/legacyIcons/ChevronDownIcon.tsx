/*
 * Draws a down chevron as a closed outline, which needs a fill.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const ChevronDownIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => <Path fill={color} d="M7.4 8.6L12 13.2l4.6-4.6L18 10l-6 6-6-6z" />,
});
