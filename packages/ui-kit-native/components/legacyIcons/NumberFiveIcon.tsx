/*
 * Draws the five from the digits piece, with the stroke of the other number icons.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';
import { digits } from './pieces/digits';

export const NumberFiveIcon = Icon({
  viewBoxSize: 56,
  IconContentComponent: ({ color }) => <Path stroke={color} strokeWidth={3.4} d={digits[5]} />,
});
