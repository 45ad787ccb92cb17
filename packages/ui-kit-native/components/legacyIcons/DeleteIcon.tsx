/*
 * Draws a cross from two diagonal strokes with flat ends, without platform variants.
 */
import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const DeleteIcon = Icon({
  viewBoxSize: 24,
  IconContentComponent: ({ color }) => <Path stroke={color} strokeWidth={2} d="M6.2 6.2l10.6 10.6M16.8 6.2L6.2 16.8" />,
});
