import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const WealthFilled = registryIcon(
  fromShapes(<Path d="M13.4 2.4a9.7 9.7 0 0 1 8.2 8.2h-8.2zM9.8 3.1v11.1h11.1A9.7 9.7 0 1 1 9.8 3.1z" />, {
    isFilled: true,
  }),
);
