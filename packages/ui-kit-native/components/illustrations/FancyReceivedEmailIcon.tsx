/*
 * Draws an envelope with a green badge showing the number 1, and three small plus signs around it.
 */
import { Path } from 'react-native-svg';
import { green, navy, paleBlue, white } from './pieces/blues';
import { scene } from './scene';

/**
 * The badge is centred on (152, 70), at the envelope's top right corner, and its white fill hides
 * that corner because it is painted later.
 */
export const FancyReceivedEmailIcon = scene(
  { id: 'received-email', disc: [96, 96], isOnWhite: true },
  <>
    <Path
      fill={paleBlue}
      stroke={navy}
      d="M48 70h96a8 8 0 0 1 8 8v63a8 8 0 0 1 -8 8h-96a8 8 0 0 1 -8 -8v-63a8 8 0 0 1 8 -8z"
    />
    <Path
      stroke={navy}
      d="M43 73l44 37a14 14 0 0 0 18 0l44-37M43 146l33-32M149 146l-33-32M27 100.4L27 111.6M32.6 106L21.4 106M48 44.4L48 55.6M53.6 50L42.4 50M92 37.4L92 48.6M97.6 43L86.4 43"
    />
    <Path fill={white} stroke={green} d="M132.5 70a19.5 19.5 0 1 0 39 0a19.5 19.5 0 1 0 -39 0z" />
    <Path stroke={green} d="M147 64l6-4.5V80" />
  </>,
);
