import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const ProfileNavigationFilled = registryIcon(
  fromShapes(<Path d="M12 3a5 5 0 1 1 0 10a5 5 0 1 1 0-10zM4 21a8 8 0 0 1 16 0z" />, { isFilled: true }),
);
