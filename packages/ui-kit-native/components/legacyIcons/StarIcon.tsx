import { Path } from 'react-native-svg';
import { star } from '../illustrations/pieces/shapes';
import { Icon } from './legacyIcon';

export const StarIcon = Icon({
  viewBoxSize: 28,
  IconContentComponent: ({ color, fillColor }) => (
    <Path fill={fillColor} stroke={color} strokeWidth={3} d={star(14, 14, 10.1, 0, 5.2)} />
  ),
});
