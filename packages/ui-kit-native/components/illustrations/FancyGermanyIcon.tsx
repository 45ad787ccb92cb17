/*
 * Draws a public building flying a black, red and gold flag. The bands are 6.7, 6.6 and 6.7 tall,
 * so they meet without gaps from y = 31 to 51.
 */
import { Path } from 'react-native-svg';
import { navy } from './pieces/blues';
import { PublicBuilding } from './pieces/PublicBuilding';
import { scene } from './scene';

export const FancyGermanyIcon = scene(
  { id: 'germany', disc: [97, 95], isOnWhite: true },
  <>
    <PublicBuilding />
    <Path fill="#2D2E32" d="M123 31h33v6.7h-33z" />
    <Path fill="#EE4555" d="M123 37.7h33v6.6h-33z" />
    <Path fill="#FFC803" d="M123 44.3h33v6.7h-33z" />
    <Path stroke={navy} d="M120 31v25" />
  </>,
);
