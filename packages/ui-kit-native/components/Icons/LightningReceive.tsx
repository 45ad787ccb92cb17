import { Path } from 'react-native-svg';
import { bolt } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const LightningReceive = registryIcon(
  fromShapes(<Path d={`M14 2.2A10 10 0 1 0 21.8 10M16.5 7.5L22 2M16.5 2.5v5h5M11 13${bolt}`} />),
);
