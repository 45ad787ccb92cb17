import { G, Path } from 'react-native-svg';
import { night, palestBlue, white } from './pieces/blues';
import { TikoPortrait } from './pieces/TikoPortrait';
import { scene } from './scene';

export const FancyTikoNotesIcon = scene(
  { id: 'tiko/notes', isOnWhite: true },
  <>
    <G transform="translate(148 129) rotate(24)" stroke={night}>
      <Path fill={white} stroke="none" d="M-19.5-31H19.5V31H-19.5z" />
      <Path fill={palestBlue} stroke="none" d="M-15-21H15V21H-15z" />
      <Path d="M-9-31H-15.5a4 4 0 0 0-4 4V27a4 4 0 0 0 4 4H15.5a4 4 0 0 0 4-4V-27a4 4 0 0 0-4-4H9M-4.5-31H2M-5-26H5M0 26v.1" />
    </G>
    <G transform="translate(61 74) rotate(-23)" stroke={night}>
      <Path fill={white} d="M-27-43H14L29-28V41a2 2 0 0 1-2 2H-27a2 2 0 0 1-2-2V-41a2 2 0 0 1 2-2z" />
      <Path d="M14-43V-28H29M-19-29H2M-19-17H20" />
    </G>
    <TikoPortrait />
    <G transform="translate(61 142) rotate(-58)" stroke={night}>
      <Path fill={white} d="M0-35L3.5-26V34H-3.5V-26z" />
      <Path d="M-3.5 28H-8.5V12" />
    </G>
  </>,
);
