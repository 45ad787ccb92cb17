import { lottiePlayer } from './animations/lottiePlayer';

const Player = lottiePlayer(async () => (await import('./animations/transactionLoading')).transactionLoading);

export const LottieTransactionLoading = ({ size = 50 }: { size?: number }) => (
  <Player style={{ width: size, height: size }} />
);
