import { lottiePlayer } from './animations/lottiePlayer';

const Player = lottiePlayer(async () => (await import('./animations/flower')).flower);

export const LottieFlower = ({ size = 327 }: { size?: number }) => <Player style={{ width: size, height: size }} />;
