/*
 * Draws a shirt front with a tie and two collar flaps, symmetrical about x = 96. Each flap is the
 * same 38 by 18 rounded bar centred on its own origin, so rotating by 45 or -45 degrees pivots it
 * about its middle.
 */
import { G, Path } from 'react-native-svg';
import { blue, navy, white } from './pieces/blues';
import { scene } from './scene';

/**
 * The dots come last because two of them, at (82, 70) and (110, 70), lie on the flaps and would be
 * hidden beneath them.
 */
export const FancyEmploymentPositionIcon = scene(
  { id: 'employment-position', disc: [96, 96] },
  <>
    <Path fill="#DAE4F7" d="M63.5 62h65a7 7 0 0 1 7 7v58a7 7 0 0 1 -7 7h-65a7 7 0 0 1 -7 -7v-58a7 7 0 0 1 7 -7z" />
    <Path stroke={navy} d="M66 60H50a10 10 0 0 0-10 10v64M126 60h16a10 10 0 0 1 10 10v64M84 42h24" />
    <Path fill={blue} stroke={navy} d="M87 70h18l-4 13h-10zM88.5 92L85 122l11 13 11-13-6-39H91l-.8 4" />
    <G transform="translate(76 62) rotate(45)">
      <Path
        fill={white}
        stroke={navy}
        d="M-16 -9h32a3 3 0 0 1 3 3v12a3 3 0 0 1 -3 3h-32a3 3 0 0 1 -3 -3v-12a3 3 0 0 1 3 -3z"
      />
    </G>
    <G transform="translate(116 62) rotate(-45)">
      <Path
        fill={white}
        stroke={navy}
        d="M-16 -9h32a3 3 0 0 1 3 3v12a3 3 0 0 1 -3 3h-32a3 3 0 0 1 -3 -3v-12a3 3 0 0 1 3 -3z"
      />
    </G>
    <Path
      fill={navy}
      d="M80 70a2 2 0 1 0 4 0a2 2 0 1 0 -4 0zM108 70a2 2 0 1 0 4 0a2 2 0 1 0 -4 0zM94 96a2 2 0 1 0 4 0a2 2 0 1 0 -4 0zM94 107a2 2 0 1 0 4 0a2 2 0 1 0 -4 0zM94 118a2 2 0 1 0 4 0a2 2 0 1 0 -4 0z"
    />
  </>,
);
