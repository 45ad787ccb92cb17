/*
 * Draws a filled dot, 8 wide, in the middle of 24.
 */
import { Circle } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const CircleMedium = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => <Circle cx={12} cy={12} r={4} fill={color} />,
});
