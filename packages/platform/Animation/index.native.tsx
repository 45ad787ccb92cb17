import LottieView from 'lottie-react-native';
import { useReducedMotion } from 'react-native-reanimated';
import type { AnimationProps } from './types';

export function Animation({ source, loop, style }: AnimationProps) {
  const isStill = useReducedMotion();
  return (
    <LottieView source={source} loop={loop} autoPlay={!isStill} progress={isStill && !loop ? 1 : 0} style={style} />
  );
}
