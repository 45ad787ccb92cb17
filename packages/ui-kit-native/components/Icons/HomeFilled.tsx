import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const HomeFilled = registryIcon(
  fromShapes(
    <Path d="M3.5 8.9L10.7 2.7q1.3-1.1 2.6 0l7.2 6.2q.5.5.5 1.2V19q0 2-2 2h-3.4v-7.2H8.4V21H5q-2 0-2-2v-8.9q0-.7.5-1.2z" />,
    { isFilled: true },
  ),
);
