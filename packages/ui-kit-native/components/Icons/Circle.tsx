import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const Circle = registryIcon(
  fromShapes(<Path d="M2 12a10 10 0 1 0 20 0a10 10 0 1 0-20 0" />, { isFilled: true }),
);
