import { Path } from 'react-native-svg';
import { fromShapes, registryIcon } from './registryIcon';

export const CalendarCard = registryIcon(
  fromShapes(
    <Path d="M8 2v4M16 2v4M3 10h18M8 22H5a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v4.5M13 14h8a1.5 1.5 0 0 1 1.5 1.5v5a1.5 1.5 0 0 1-1.5 1.5h-8a1.5 1.5 0 0 1-1.5-1.5v-5a1.5 1.5 0 0 1 1.5-1.5zM11.5 17.2h11" />,
  ),
);
