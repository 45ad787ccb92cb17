import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const WifiCheck = registryIcon(
  fromShapes(
    <Path d="M2 8.8a15 15 0 0 1 20 0M5 12.9a10 10 0 0 1 11.5-1.6M8.5 16.4a5 5 0 0 1 3.5-1.5M12 20h.01M15 18.5l2.3 2.3 4.7-4.8" />,
  ),
);
