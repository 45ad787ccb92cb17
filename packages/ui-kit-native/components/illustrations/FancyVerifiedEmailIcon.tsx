import { Path } from 'react-native-svg';
import { green, navy, paleBlue, palestBlue, white } from './pieces/blues';
import { scene } from './scene';

export const FancyVerifiedEmailIcon = scene(
  { id: 'verified-email', disc: [96, 96], isOnWhite: true },
  <>
    <Path fill={palestBlue} stroke={navy} d="M56 75L40 88v20h16zM136 75l16 13v20h-16z" />
    <Path fill={white} d="M56 30h80v90H56z" />
    <Path
      stroke={navy}
      d="M56 50V36a6 6 0 0 1 6-6h68a6 6 0 0 1 6 6v64M56 58v5M56 71v29M67 42h25M102 42h12M67 53h12M89 53h25"
    />
    <Path stroke={green} d="M114.4 81.1A19 19 0 1 1 105.5 69.5M87 85l8 8 18-21" />
    <Path fill={paleBlue} stroke={navy} d="M40 88l44 33c7-5 17-5 24 0l44-33v61a7 7 0 0 1-7 7H47a7 7 0 0 1-7-7z" />
    <Path
      stroke={navy}
      d="M43 154l43-34a16 16 0 0 1 20 0l43 34M25 66.4L25 77.6M30.6 72L19.4 72M36 36.4L36 47.6M41.6 42L30.4 42M158 44.4L158 55.6M163.6 50L152.4 50"
    />
  </>,
);
