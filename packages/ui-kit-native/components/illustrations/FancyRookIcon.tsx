/*
 * Draws a chess rook with a flag flying above it. The white panel is painted after the cyan tail,
 * overlapping it from x 118 to 124.
 */
import { Path } from 'react-native-svg';
import { cyan, navy, paleBlue, white } from './pieces/blues';
import { scene } from './scene';

/**
 * Segments of length .1 in the brick lines are there to show as dots.
 */
export const FancyRookIcon = scene(
  { id: 'rook', disc: [96, 99], isOnWhite: true },
  <>
    <Path fill={cyan} stroke={navy} d="M118 33h26l-7 9 7 9h-26z" />
    <Path fill={white} stroke={navy} d="M96 25h28v17H96z" />
    <Path stroke={navy} d="M96 20v33" />
    <Path
      fill={paleBlue}
      stroke={navy}
      d="M61 60h15v11h11V60h15v11h11V60h15v24l-13 13v34h4a6 6 0 0 1 6 6v7h2a6 6 0 0 1 6 6v9H56v-9a6 6 0 0 1 6-6h3v-7a6 6 0 0 1 6-6h3V97L61 84z"
    />
    <Path
      stroke={navy}
      d="M63 84h31M102 84v.1M115 84h11M71 131h16M95 131h1M108 131h9M63 144h31M102 144v.1M113 144h13M82 95v29"
    />
  </>,
);
