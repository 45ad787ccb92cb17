import { lottiePlayer } from './animations/lottiePlayer';

const Player = lottiePlayer(async () => (await import('./animations/cat')).cat);

export const LottieCat = ({ size = 327 }: { size?: number }) => <Player style={{ width: size, height: size }} />;
