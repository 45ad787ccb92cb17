import { Path } from 'react-native-svg';
import { smallEuro } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const CalendarCash = registryIcon(
  fromShapes(
    <Path
      d={`M8 2v3M16 2v3M3 9h18M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM12.2 15${smallEuro}`}
    />,
  ),
);
