/*
 * Draws a film camera with two reels, a play button and a blue offset shadow. The shadow is
 * painted first and repeats the outlines of the body, lens and reels, moved by (4.9, 6.2); a
 * change to those outlines has to be made in both places.
 */
import { G, Path } from 'react-native-svg';
import { blue, navy, paleBlue, palestBlue, white } from './pieces/blues';
import { scene } from './scene';

/**
 * The play button's circle has no copy in the shadow path, as it lies wholly inside the body. The
 * arcs in the reels are three-quarter circles sharing the reels' centres.
 */
export const FancyIdVerificationIcon = scene(
  { id: 'id-verification', disc: [96, 96], isOnWhite: true },
  <>
    <G transform="translate(4.9 6.2)">
      <Path
        fill={blue}
        stroke={blue}
        d="M121 89l23-12v53l-23-12zM52 73h61a8 8 0 0 1 8 8v45a8 8 0 0 1 -8 8h-61a8 8 0 0 1 -8 -8v-45a8 8 0 0 1 8 -8zM75 54.7a18.6 18.6 0 1 0 37.2 0a18.6 18.6 0 1 0 -37.2 0zM47.8 59.2a13.6 13.6 0 1 0 27.2 0a13.6 13.6 0 1 0 -27.2 0z"
      />
    </G>
    <Path
      fill={palestBlue}
      stroke={navy}
      d="M121 89l23-12v53l-23-12zM52 73h61a8 8 0 0 1 8 8v45a8 8 0 0 1 -8 8h-61a8 8 0 0 1 -8 -8v-45a8 8 0 0 1 8 -8z"
    />
    <Path
      fill={white}
      stroke={navy}
      d="M75 54.7a18.6 18.6 0 1 0 37.2 0a18.6 18.6 0 1 0 -37.2 0zM47.8 59.2a13.6 13.6 0 1 0 27.2 0a13.6 13.6 0 1 0 -27.2 0zM65.9 103.4a16.5 16.5 0 1 0 33 0a16.5 16.5 0 1 0 -33 0z"
    />
    <Path
      stroke={navy}
      d="M105.3 54.7A11.7 11.7 0 1 1 93.6 43M61.4 51.7A7.5 7.5 0 1 1 53.9 59.2M141.3 47.3L141.3 55.3M145.3 51.3L137.3 51.3"
    />
    <Path fill={blue} stroke={navy} d="M77 95l15 8.5-15 8.5z" />
    <Path fill={paleBlue} stroke="#1B4577" d="M127 67.5a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0 -9 0z" />
  </>,
);
