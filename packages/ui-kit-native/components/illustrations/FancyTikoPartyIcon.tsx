import { G, Path } from 'react-native-svg';
import { navy, night, white } from './pieces/blues';
import { circle, plus } from './pieces/shapes';
import { shutMouth, TikoPortrait } from './pieces/TikoPortrait';
import { scene } from './scene';

export const FancyTikoPartyIcon = scene(
  { id: 'tiko/party', isOnWhite: true },
  <>
    <TikoPortrait mouth={shutMouth} />
    <G stroke={night}>
      <Path fill={white} d="M78 67L128 17L134 87Q98 89 78 67z" />
      <Path
        strokeLinecap="butt"
        d="M133 77Q104 79 86 59M132.3 67Q111 69 94 51M131.5 57Q116 58 102 43M130.7 47Q125 46 116 34M130 38Q126 36 121.5 27M129 29Q127 27 125.5 22"
      />
      <Path d={plus(127, 17, 9.7) + plus(127, 17, 9.7, 45)} />
    </G>
    <Path stroke={navy} d="M93 127.5Q92.5 133.5 97 133.5T101 127.5" />
    <G stroke={night}>
      <Path fill={white} d="M95 126L52 120.7A17.5 17.5 0 1 0 66 141.5L97.5 132.5" />
      <Path d="M66 141.5A17 17 0 0 0 60 127A12 12 0 1 0 59 143.5A8 8 0 0 0 54 131.5A6 6 0 1 0 50 141M86 130.5V132.5" />
      <Path d="M32 102C38 101 37 106 41 106S43 112 46 113M26 163Q30 160 33 164T38 168T43 168M47 169Q51 168 53 172T59 174T64 172" />
    </G>
    <Path fill={night} d={circle(28, 114, 2) + circle(72, 164, 2)} />
  </>,
);
