import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const LearnFilled = registryIcon(
  fromShapes(<Path d="M12 5.2L22 10l-10 4.9L2 10zM6 15.8v.6q0 2.6 6 2.6t6-2.6v-.6l-6 2.8zM22 10v6" />, {
    isFilled: true,
  }),
);
