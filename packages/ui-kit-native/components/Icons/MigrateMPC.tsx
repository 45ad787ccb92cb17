import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const MigrateMPC = registryIcon(
  fromShapes(
    <Path d="M3 7V6a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v10.5a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3v-1M7 19.5v2M17 19.5v2M2 11.25h12M10.5 7.75l3.5 3.5-3.5 3.5" />,
  ),
);
