import { Path } from 'react-native-svg';
import { smallEuro } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const CalendarCash = registryIcon(
  fromShapes(
    <Path
      d={`M8 2v4M16 2v4M3 9.5h18M5 4h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2zM12.2 15.7${smallEuro}`}
    />,
  ),
);
