/*
 * Draws a keypad with an entry field, framed by blue corner marks, and a hand pointing at it.
 */
import { Path } from 'react-native-svg';
import { blue, navy, paleBlue } from './pieces/blues';
import { PointingHand } from './pieces/PointingHand';
import { scene } from './scene';

/**
 * The keypad's bottom edge is left open between x 71 and 91 for the hand. A lineWidth of 4.9 at
 * scale .818 comes to about 4.
 */
export const FancyPasswordIcon = scene(
  { id: 'password', disc: [95, 94] },
  <>
    <Path stroke={blue} d="M43 50V38H55M135 38H147V50M147 100V112H135M55 112H43V100" />
    <Path
      stroke={navy}
      d="M71 102H53V48H137V102H91M77 74H85M91 74H99M105 74H113M77 83H85M91 83H99M105 83H113M91 92H99M105 92H113"
    />
    <Path fill={paleBlue} stroke={navy} d="M75 55H115V65H75z" />
    <PointingHand at="translate(-5.3 34.7) scale(.818)" lineWidth={4.9} cuffColor="#2C4971" />
  </>,
);
