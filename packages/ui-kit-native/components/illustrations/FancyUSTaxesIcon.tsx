import { Path } from 'react-native-svg';
import { navy, white } from './pieces/blues';
import { PublicBuilding } from './pieces/PublicBuilding';
import { scene } from './scene';

export const FancyUSTaxesIcon = scene(
  { id: 'US-taxes', disc: [97, 95], isOnWhite: true },
  <>
    <PublicBuilding />
    <Path fill={white} d="M123 31h33v20h-33z" />
    <Path stroke="#A02735" strokeWidth={3} strokeLinecap="butt" d="M123 32.5h33M123 37.5h33M123 42.5h33M123 47.5h33" />
    <Path fill="#37355C" d="M123 31h15v10h-15z" />
    <Path stroke={navy} d="M120 31v25" />
  </>,
);
