import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const CardFilled = registryIcon(
  fromShapes(<Path d="M2 7.6V7a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v.6zM2 12v5a2 2 0 0 0 2 2h16a2 2 0 0 0 2-2v-5z" />, {
    isFilled: true,
  }),
);
