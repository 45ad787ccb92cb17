import { Path } from 'react-native-svg';
import { night, white } from './pieces/blues';
import { TikoPortrait } from './pieces/TikoPortrait';
import { scene } from './scene';

export const FancyTikoSwagIcon = scene(
  { id: 'tiko/swag', isOnWhite: true },
  <>
    <TikoPortrait />
    <Path
      fill={night}
      d="M44 85Q70 87 96 88Q122 87 148 85V98L145 99C145 113 138 122 123 122C109 122 103 112 101.5 102Q96 97 90.5 102C89 112 83 122 69 122C54 122 47 113 47 99L44 98z"
    />
    <Path
      stroke={white}
      strokeWidth={3.5}
      d="M65 94C57 94 53.5 101 57 108.5M71 94H72.5M116 94C108 94 104.5 101 108 108.5M122 94H123.5"
    />
  </>,
);
