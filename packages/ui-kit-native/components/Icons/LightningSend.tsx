import { Path } from 'react-native-svg';
import { bolt } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const LightningSend = registryIcon(
  fromShapes(<Path d={`M14 2.2A10 10 0 1 0 21.8 10M22 2l-5.5 5.5M17 2h5v5M11 13${bolt}`} />),
);
