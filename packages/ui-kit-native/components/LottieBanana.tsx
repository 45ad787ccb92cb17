import { lottiePlayer } from './animations/lottiePlayer';

const Player = lottiePlayer(async () => (await import('./animations/banana')).banana);

export const LottieBanana = () => <Player style={{ width: '100%', aspectRatio: 16 / 9 }} />;
