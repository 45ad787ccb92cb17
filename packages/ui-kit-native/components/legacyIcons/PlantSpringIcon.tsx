import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const PlantSpringIcon = Icon({
  viewBoxSize: 40,
  IconContentComponent: ({ color }) => (
    <Path
      stroke={color}
      strokeWidth={3}
      d="M10 36h20M20 36V17.3C20 9 14 4 6 4H3.5c0 8 6.5 13.3 16.5 13.3M20 27.6c0-8.1 5.5-13.8 13.5-13.8h3c0 8.2-6.5 13.8-16.5 13.8z"
    />
  ),
});
