import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const PlantAutumnIcon = Icon({
  viewBoxSize: 40,
  IconContentComponent: ({ color }) => (
    <Path
      stroke={color}
      strokeWidth={3}
      d="M10 36h20M20 36V16c0-3.3-2-5-5.5-5C8 11 3.5 18 3.5 30c8-1 13.5-8.5 13.8-18.5M20 19.5c9-1.5 16.5 4.5 16.5 15.5-8.5-.5-15-6.5-16.2-14.5"
    />
  ),
});
