/*
 * Draws a house with a page in front of it. The page's second subpath is the folded corner, and
 * its first text line is cyan while the others are navy.
 */
import { Path } from 'react-native-svg';
import { cyan, navy, white } from './pieces/blues';
import { House } from './pieces/House';
import { scene } from './scene';

export const FancyProofOfAddressDocIcon = scene(
  { id: 'Proof-of-adress+document', disc: [96, 96], isOnWhite: true },
  <>
    <House />
    <Path fill={white} stroke={navy} strokeWidth={3.6} d="M116 98h34l13 13v51h-47zM150 98v13h13" />
    <Path stroke={cyan} strokeWidth={4.8} d="M126 120h27" />
    <Path stroke={navy} strokeWidth={4.8} d="M126 130.5h27M126 141h27M126 151.5h13" />
  </>,
);
