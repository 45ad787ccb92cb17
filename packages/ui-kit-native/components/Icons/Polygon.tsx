import { Path } from 'react-native-svg';
import { ring } from './paths';
import { fromShapes, registryIcon } from './registryIcon';

export const Polygon = registryIcon(
  fromShapes(<Path d={`${ring}M12 13.9L9 15.6 6 13.9v-3.8l3-1.7 3 1.7zM12 13.9l3 1.7 3-1.7v-3.8l-3-1.7-3 1.7`} />),
);
