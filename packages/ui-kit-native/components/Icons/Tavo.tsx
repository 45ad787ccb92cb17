import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const Tavo = registryIcon(
  fromShapes(
    <Path d="M20 6a10 10 0 1 0 0 12M12 18v-5.5M12 13.5c-3.5 0-5.3-1.8-5.3-5.3 3.5 0 5.3 1.8 5.3 5.3zM12 11.5c0-3 1.8-4.8 4.8-4.8 0 3-1.8 4.8-4.8 4.8z" />,
  ),
);
