import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const TopUp = registryIcon(
  fromShapes(
    <Path d="M12 2.5V11M8.5 7.5L12 11l3.5-3.5M7 5H5a3 3 0 0 0-3 3v9a3 3 0 0 0 3 3h14a3 3 0 0 0 3-3V8a3 3 0 0 0-3-3h-2M22 12h-3.5a2 2 0 0 0 0 4H22" />,
  ),
);
