import { Path } from 'react-native-svg';
import { Icon } from './legacyIcon';

export const PlantAutumnIcon = Icon({
  viewBoxSize: 40,
  IconContentComponent: ({ color }) => (
    <Path
      stroke={color}
      strokeWidth={3}
      d="M10 36h20M20 36V15.5a4.5 4.5 0 0 0-2.5-4.2M17.5 11.3C9.5 8.5 3.5 16.5 3.5 30c8-1 14-8.5 14-18.7zM20 19.5c9-1.5 16.5 4.5 16.5 15.5C28 34.5 21.5 28.5 20 19.5z"
    />
  ),
});
