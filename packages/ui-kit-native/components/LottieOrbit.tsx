import type { DimensionValue } from 'react-native';
import { lottiePlayer } from './animations/lottiePlayer';

const Player = lottiePlayer(async () => (await import('./animations/orbit')).orbit);

export const LottieOrbit = ({ width = '100%' }: { width?: DimensionValue }) => (
  <Player style={{ width, aspectRatio: 16 / 9 }} />
);
