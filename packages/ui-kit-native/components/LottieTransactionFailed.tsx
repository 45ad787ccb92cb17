import { lottiePlayer } from './animations/lottiePlayer';

const Player = lottiePlayer(async () => (await import('./animations/transactionFailed')).transactionFailed, {
  loop: false,
});

export const LottieTransactionFailed = ({ size = 40 }: { size?: number }) => (
  <Player style={{ width: size, height: size }} />
);
