import { Path } from 'react-native-svg';
import { cyan, mist, navy, paleBlue, white } from './pieces/blues';
import { scene } from './scene';

export const VerifiedIdFancyIcon = scene(
  { id: 'verified-id', disc: [102, 100, 55], isOnWhite: true },
  <>
    <Path fill={white} d="M51 67h84a6 6 0 0 1 6 6v60a6 6 0 0 1 -6 6h-84a6 6 0 0 1 -6 -6v-60a6 6 0 0 1 6 -6z" />
    <Path
      stroke={navy}
      strokeLinecap="butt"
      d="M81 67H51a6 6 0 0 0-6 6v60a6 6 0 0 0 6 6h84a6 6 0 0 0 6-6V73a6 6 0 0 0-6-6h-26"
    />
    <Path stroke={mist} strokeLinecap="butt" d="M49 57H33v16M33 135v16h16M137 55h16v16M153 137v16h-16" />
    <Path fill={mist} stroke={navy} d="M57 85h36v40H57z" />
    <Path fill={paleBlue} stroke={navy} d="M61 125v-4a10 10 0 0 1 10-10h8a10 10 0 0 1 10 10v4z" />
    <Path fill={white} stroke={navy} d="M75 91h0a8 8 0 0 1 8 8v6a8 8 0 0 1 -8 8h0a8 8 0 0 1 -8 -8v-6a8 8 0 0 1 8 -8z" />
    <Path fill={mist} d="M73 37h16l14 32H87z" />
    <Path stroke={navy} strokeLinecap="butt" d="M73 37l14 32h16L89 37" />
    <Path fill={paleBlue} d="M105 37h16l-18 32H87z" />
    <Path stroke={navy} strokeLinecap="butt" d="M105 37L87 69v6h16v-6l18-32" />
    <Path stroke={navy} d="M79 75h32M69 75h4M116 75h4M103 93h26M103 103h26M103 113h16" />
    <Path fill={white} d="M118.8 134.8a21 21 0 1 0 42 0a21 21 0 1 0 -42 0z" />
    <Path stroke={cyan} d="M158.5 130.5A19.2 19.2 0 1 1 149.7 118.3M131.4 131.4l8.2 8.2 19-21" />
  </>,
);
