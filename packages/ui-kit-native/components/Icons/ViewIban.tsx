import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const ViewIban = registryIcon(
  fromShapes(
    <Path d="M9 19H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2v3.5M6 9.5h6M6 13.5h3M11.5 17.5c1.3-2.3 3.2-3.5 5.5-3.5s4.2 1.2 5.5 3.5c-1.3 2.3-3.2 3.5-5.5 3.5s-4.2-1.2-5.5-3.5zM17 17.5h.01" />,
  ),
);
