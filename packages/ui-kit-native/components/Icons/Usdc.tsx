import { Path } from 'react-native-svg';
import { dollar } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const Usdc = registryIcon(
  fromShapes(<Path d={`M9 2.46a10 10 0 0 0 0 19.08M15 2.46a10 10 0 0 1 0 19.08M12 12${dollar}`} />),
);
