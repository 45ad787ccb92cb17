import { G, Path } from 'react-native-svg';
import { blue, navy, white } from './pieces/blues';
import { scene } from './scene';

export const FancyYogaIcon = scene(
  { id: 'yoga', disc: [93, 96], isOnWhite: true },
  <>
    <Path
      fill={blue}
      d="M20 162a27.5 27.5 0 0 1 55 0zM61 162a20 20 0 0 1 40 0zM121 162a22.5 22.5 0 0 1 45 0zM61 48a14 14 0 1 0 28 0a14 14 0 1 0 -28 0z"
    />
    <Path
      stroke={blue}
      d="M82.1 30.4L85.3 22.4M92.5 40.6L100.4 37.2M92.6 55.1L100.6 58.3M82.4 65.5L85.8 73.4M67.9 65.6L64.7 73.6M57.5 55.4L49.6 58.8M57.4 40.9L49.4 37.7M67.6 30.5L64.2 22.6"
    />
    <G transform="rotate(-5 144 87)">
      <Path fill={white} stroke={navy} d="M130 87a14.5 10 0 1 0 29 0a14.5 10 0 1 0-29 0M147 77.5c3 6 3 13 0 19" />
    </G>
    <Path
      fill={white}
      stroke={navy}
      d="M31 161l9-6 17-35c2-13 8-24 20-30l34-17 8-52 4-1 3 52v9l16 80h-5l-17-69-18 12 6 19 26 38h-12L97 126 85 108 70 126 54 161z"
    />
    <Path
      stroke={navy}
      d="M77 91l24 12M57 121l12 6M97 126l12-3M41 128l14-24M59 97v.1M156 171v.1M16 162h161M31 171h117"
    />
  </>,
);
