/*
 * Draws a globe with a map pin above it and broken orbit arcs on either side.
 */
import { Path } from 'react-native-svg';
import { cyan, navy, paleBlue, white } from './pieces/blues';
import { scene } from './scene';

/**
 * The pin's evenodd fill rule turns its inner circle into a hole, so the globe shows through. The
 * "0 8" dash pattern has zero-length dashes, which show up as dots only with round or square line
 * caps.
 */
export const FancyLocationIcon = scene(
  { id: 'location' },
  <>
    <Path fill={white} stroke={navy} d="M47.2 98a48.8 48.8 0 1 0 97.6 0a48.8 48.8 0 1 0 -97.6 0z" />
    <Path
      fill={paleBlue}
      stroke={navy}
      strokeWidth={2.5}
      d="M62 70c8-9 18-14 28-15 4 5-2 9 3 13 5 5-6 8-9 14-3 7-11 3-14 9-3 7-12 5-14 0 0-8 2-15 6-21zM84 96c8-4 17 0 21 6 6 2 5 10-1 14-4 4-3 13-10 17-6-2-5-12-9-17-6-5-7-16-1-20zM122 84c7-3 12-2 16 1 3 9 3 17 0 26-5 2-9-3-9-9-6-3-12-12-7-18z"
    />
    <Path stroke={navy} strokeDasharray="0 8" d="M39 96A57 57 0 0 1 76.5 44.4M152.1 107.9A57 57 0 0 1 110.8 153.1" />
    <Path stroke={navy} d="M31 86.5A66 66 0 0 1 58.1 43.9M159.8 115.1A66 66 0 0 1 129 155.2" />
    <Path
      fill={cyan}
      fillRule="evenodd"
      d="M126 72c-9-15-17-23-17-34a17 17 0 0 1 34 0c0 11-8 19-17 34zM119 38a7 7 0 1 0 14 0a7 7 0 1 0 -14 0z"
    />
  </>,
);
