/*
 * Draws a house with a map pin in front. The cyan ring shares the centre of the pin's round head,
 * (140, 124), with radius 9 inside 20.
 */
import { Path } from 'react-native-svg';
import { cyan, navy, white } from './pieces/blues';
import { House } from './pieces/House';
import { scene } from './scene';

export const FancyProofOfAddressIcon = scene(
  { id: 'Proof-of-adress', disc: [96, 96], isOnWhite: true },
  <>
    <House />
    <Path
      fill={white}
      stroke={navy}
      strokeWidth={3.6}
      d="M140 163c-10-16-20-26-20-39a20 20 0 0 1 40 0c0 13-10 23-20 39z"
    />
    <Path stroke={cyan} d="M131 124a9 9 0 1 0 18 0a9 9 0 1 0 -18 0z" />
  </>,
);
