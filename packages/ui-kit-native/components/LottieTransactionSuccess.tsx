import { lottiePlayer } from './animations/lottiePlayer';

const Player = lottiePlayer(async () => (await import('./animations/transactionSuccess')).transactionSuccess, {
  loop: false,
});

export const LottieTransactionSuccess = ({ size = 150 }: { size?: number }) => (
  <Player style={{ width: size, height: size }} />
);
