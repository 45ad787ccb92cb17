import { Circle, G, Path } from 'react-native-svg';
import { ShiningBell } from './pieces/Bell';
import { blue, navy, palestBlue } from './pieces/blues';
import { star } from './pieces/shapes';
import { scene } from './scene';

export const FancyBellIcon = scene(
  { id: 'bell', disc: [97, 96] },
  <>
    <Path fill={blue} stroke={navy} d={star(127.4, 48.8, 8.8) + star(40.4, 130.8, 8.8, -7)} />
    <Circle cx={56.6} cy={47.6} r={4.6} fill={palestBlue} stroke={navy} />
    <G opacity={0.33}>
      <ShiningBell at="translate(81.5 96.5) rotate(26)" />
    </G>
    <ShiningBell at="translate(111.3 98.1) rotate(-20)" />
  </>,
);
