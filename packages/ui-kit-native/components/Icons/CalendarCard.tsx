import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const CalendarCard = registryIcon(
  fromShapes(
    <Path d="M8 2v3M16 2v3M3 9h18M8 21H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v5.5M13 13.5h8a1.5 1.5 0 0 1 1.5 1.5v5a1.5 1.5 0 0 1-1.5 1.5h-8a1.5 1.5 0 0 1-1.5-1.5v-5a1.5 1.5 0 0 1 1.5-1.5zM11.5 16.7h11" />,
  ),
);
