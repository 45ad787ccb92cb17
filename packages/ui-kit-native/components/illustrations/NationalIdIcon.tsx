import { G, Path } from 'react-native-svg';
import { navy, white } from './pieces/blues';
import { scene } from './scene';

export const NationalIdIcon = scene(
  { id: 'identity-card', size: 96 },
  <>
    <G stroke={navy} strokeWidth={2.4}>
      <Path fill={white} d="M13.5 37h69a3 3 0 0 1 3 3v44a3 3 0 0 1 -3 3h-69a3 3 0 0 1 -3 -3v-44a3 3 0 0 1 3 -3z" />
      <Path fill="#AAC0EA" d="M18 56v21h24V47H18v3" />
      <Path d="M25 58.5a5 5 0 1 0 10 0a5 5 0 1 0 -10 0zM21.5 77a8.5 8.5 0 0 1 17 0M50 50h28M50 58h15M71 58h7M50 66h28M50 74h13" />
    </G>
  </>,
);
