/*
 * Draws a striped party popper throwing out stars, circles and streamers. The cone is built in
 * three layers: white fill, pale stripes, then the navy outline, which has to come after the
 * stripes or they would cover its inner half.
 */
import { Path } from 'react-native-svg';
import { navy, paleBlue, palestBlue, white } from './pieces/blues';
import { scene } from './scene';

/**
 * The stripe corners lie on the cone's edges; for example (74, 79.3) is on the side from (78.2,
 * 68) to (48.8, 147.3). Moving the cone therefore means changing the fill, the stripes and the
 * outline together.
 */
export const FancyOnboardingSuccess = scene(
  { id: 'success', disc: [96, 98.6], isOnWhite: true },
  <>
    <Path fill={white} d="M78.2 68L125.2 107.7L48.8 147.3z" />
    <Path
      fill={paleBlue}
      d="M74 79.3L105.4 91L125.2 107.7L121.3 109.7L69.8 90.7zM65.6 102L106.8 117.2L92.3 124.8L61.4 113.3zM57.2 124.6L77.8 132.3L63.3 139.8L53 136z"
    />
    <Path stroke={navy} d="M78.2 68L125.2 107.7L48.8 147.3z" />
    <Path
      fill={paleBlue}
      stroke={navy}
      d="M80 28L82.5 33.1L88.1 33.9L84 37.8L85 43.4L80 40.8L75 43.4L76 37.8L71.9 33.9L77.5 33.1zM128.2 53.1L132.9 56.3L138.2 54.2L136.7 59.6L140.3 64L134.6 64.2L131.6 69L129.7 63.7L124.2 62.3L128.6 58.8zM144 95.1L147.1 99.8L152.7 99.9L149.2 104.3L150.8 109.7L145.5 107.7L140.9 110.9L141.1 105.3L136.7 101.9L142.1 100.4z"
    />
    <Path
      fill={palestBlue}
      stroke={navy}
      d="M48.8 53.1a4.6 4.6 0 1 0 9.2 0a4.6 4.6 0 1 0 -9.2 0zM92.6 150.4a4.6 4.6 0 1 0 9.2 0a4.6 4.6 0 1 0 -9.2 0z"
    />
    <Path
      stroke={navy}
      d="M32.4 127.3L29 137.9M36 134.3L25.4 130.9M121 136L121 152M127.9 140L114.1 148M127.9 148L114.1 140M64 72.4L55 98M53 104l-1 2.8M92 68c2-8 2-16 0-24M101 74c6-10 8-18 8-28M109 38v-3M107 80c7-7 11-14 13-22M122 51l.5-3M117 90c12-2 24-8 33-18M155 66l2-3M122 99c5 0 8-1 11-2M126 113c10 5 21 7 33 7M166 120l3-.2"
    />
  </>,
);
