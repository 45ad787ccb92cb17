import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const StarIcon = Icon({
  viewBoxSize: 28,
  IconContentComponent: ({ color, fillColor }) => (
    <Path
      fill={fillColor}
      stroke={color}
      strokeWidth={3}
      d="M14 3.9L16.6 9.6L17.4 10.2L23.6 10.9L19 15.1L18.7 16L19.9 22.2L14.5 19.1L13.5 19.1L8.1 22.2L9.3 16L9 15.1L4.4 10.9L10.6 10.2L11.4 9.6z"
    />
  ),
});
