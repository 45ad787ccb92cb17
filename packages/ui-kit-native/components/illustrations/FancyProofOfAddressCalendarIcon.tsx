/*
 * Draws a house with a calendar sheet in front; the house comes first so the white sheet can cover
 * part of it.
 */
import { Path } from 'react-native-svg';
import { cyan, navy, white } from './pieces/blues';
import { House } from './pieces/House';
import { scene } from './scene';

/**
 * The days form a three by three grid, with columns 15.2 apart and rows 10.8 apart. It is split
 * over two paths by colour: three cyan days and six navy ones.
 */
export const FancyProofOfAddressCalendarIcon = scene(
  { id: 'Proof-of-adress+calendar', disc: [96, 96], isOnWhite: true },
  <>
    <House />
    <Path
      fill={white}
      stroke={navy}
      strokeWidth={3.6}
      d="M115.6 110h41.8a9.6 9.6 0 0 1 9.6 9.6v30.8a9.6 9.6 0 0 1 -9.6 9.6h-41.8a9.6 9.6 0 0 1 -9.6 -9.6v-30.8a9.6 9.6 0 0 1 9.6 -9.6z"
    />
    <Path stroke={navy} strokeWidth={4.8} d="M121 104v11M136.5 104v11M152 104v11" />
    <Path fill={cyan} d="M117 122h9.6v6h-9.6zM132.2 122h9.6v6h-9.6zM132.2 132.8h9.6v6h-9.6z" />
    <Path
      fill={navy}
      d="M147.4 122h9.6v6h-9.6zM117 132.8h9.6v6h-9.6zM147.4 132.8h9.6v6h-9.6zM117 143.6h9.6v6h-9.6zM132.2 143.6h9.6v6h-9.6zM147.4 143.6h9.6v6h-9.6z"
    />
  </>,
);
