/*
 * Draws a briefcase held from above by a hand in a blue cuff. The cuff is painted last so that it
 * hides the hand's top edge at y = 34.
 */
import { G, Path } from 'react-native-svg';
import { blue, navy, white } from './pieces/blues';
import { Briefcase } from './pieces/Briefcase';
import { scene } from './scene';

/**
 * The handle must follow the Briefcase offset: it starts 17 left of and 36 above (96, 116), hence
 * 79, 80.
 */
export const FancyEmploymentStatusIcon = scene(
  { id: 'Employment-Status', disc: [96, 96], isOnWhite: true },
  <>
    <Path stroke={navy} d="M79 80v-6a7 7 0 0 1 7-7h20a7 7 0 0 1 7 7v6" />
    <G transform="translate(96 116)">
      <Briefcase />
    </G>
    <Path
      fill={white}
      stroke={navy}
      d="M84 34h24v14l7 9c2 3 3 6 3 10v4a6 6 0 0 1-11 3a6 6 0 0 1-10 2a6 6 0 0 1-10-1a6 6 0 0 1-10-3c-1-9 0-16 7-24z"
    />
    <Path stroke={navy} d="M87 62v13M97 63v13M107 62v12" />
    <Path
      fill={blue}
      stroke={navy}
      d="M83 18h26a3 3 0 0 1 3 3v10a3 3 0 0 1 -3 3h-26a3 3 0 0 1 -3 -3v-10a3 3 0 0 1 3 -3z"
    />
  </>,
);
