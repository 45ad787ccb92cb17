import { G, Path } from 'react-native-svg';
import { navy, white } from './pieces/blues';
import { scene } from './scene';

export const PassportIcon = scene(
  { id: 'passport', isOnWhite: true, size: 96 },
  <>
    <G stroke={navy} strokeWidth={2.4}>
      <Path fill={white} d="M20 10h56a3 3 0 0 1 3 3v71a3 3 0 0 1 -3 3h-56a3 3 0 0 1 -3 -3v-71a3 3 0 0 1 3 -3z" />
      <Path fill="#AAC0EA" d="M35 56a13 13 0 1 0 26 0a13 13 0 1 0 -26 0z" />
      <Path d="M35 21h26M40 28h16M48 43v26M35 56h26M37 49.5h22M37 62.5h22M48 43c-8 7-8 19 0 26M48 43c8 7 8 19 0 26" />
    </G>
  </>,
);
