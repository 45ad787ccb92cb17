import { Dimensions } from 'react-native';
import { lottiePlayer } from './animations/lottiePlayer';

const Player = lottiePlayer(async () => (await import('./animations/loading')).loading);
const size = Dimensions.get('window').width / 2;

export const LottieLoading = () => <Player style={{ width: size, height: size }} />;
