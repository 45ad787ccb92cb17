import { G, Path } from 'react-native-svg';
import { blue, navy, paleBlue, palestBlue, white } from './pieces/blues';
import { scene } from './scene';

export const FancyChecklistIcon = scene(
  { id: 'checklist', disc: [96, 96], isOnWhite: true },
  <>
    <G strokeWidth={3.8}>
      <Path fill={white} stroke={navy} d="M63 49H42v103.5h70V49H93" />
      <Path fill={palestBlue} stroke={navy} d="M63 52V44a4.5 4.5 0 0 1 4.5-4.5h21A4.5 4.5 0 0 1 93 44v8z" />
      <Path fill={blue} d="M49 57h55v86H49z" />
      <Path
        stroke={navy}
        d="M49 57h55v86H49zM58 74l5 5 10-10M58 91.5l5 5 10-10M58 109l5 5 10-10M58 126.5l5 5 10-10M83 69h13M83 104h13M83 121.5h13"
      />
      <Path fill={white} stroke={navy} d="M132 82v42l-18-2c-4-8-4-18-1-26H99a8 8 0 0 1 0-16h21z" />
      <Path fill={paleBlue} d="M138 88h13v30h-13z" />
      <Path
        stroke={navy}
        d="M152 82h-20v43h20M135.6 54.8L135.6 68.8M142.6 61.8L128.6 61.8M124.8 145.2a6 6 0 1 0 12 0a6 6 0 1 0 -12 0z"
      />
      <Path fill="#97B1E2" d="M126.6 145.2a4.2 4.2 0 1 0 8.4 0a4.2 4.2 0 1 0 -8.4 0z" />
    </G>
  </>,
);
