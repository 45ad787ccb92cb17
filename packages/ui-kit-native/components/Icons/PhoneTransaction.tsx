import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const PhoneTransaction = registryIcon(
  fromShapes(
    <Path d="M7 2h10a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2zM8.8 10h6.4l-2-2M15.2 14H8.8l2 2" />,
  ),
);
