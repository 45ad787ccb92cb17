import { lottiePlayer } from './animations/lottiePlayer';

const Player = lottiePlayer(async () => (await import('./animations/tavoLogo')).tavoLogo);

export const LottieTavoLogo = () => <Player style={{ width: '100%', aspectRatio: 1 }} />;
