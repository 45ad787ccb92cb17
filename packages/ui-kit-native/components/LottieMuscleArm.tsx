import { lottiePlayer } from './animations/lottiePlayer';

const Player = lottiePlayer(async () => (await import('./animations/muscleArm')).muscleArm);

export const LottieMuscleArm = ({ size = 327 }: { size?: number }) => <Player style={{ width: size, height: size }} />;
