import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useReducedMotion } from '../layout/useReducedMotion';
import { Colors } from '../tokens/Colors';

/** An arc that turns once a second. */
export function LoadingAnimation({ size = 327 }: { size?: number }) {
  const isMotionReduced = useReducedMotion();
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isMotionReduced) return;
    const turning = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: 1000, easing: Easing.linear, useNativeDriver: true }),
    );
    turning.start();
    return () => turning.stop();
  }, [isMotionReduced, turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ width: size, height: size, transform: [{ rotate }] }}>
      <Svg viewBox="0 0 40 40" width={size} height={size} fill="none" strokeWidth={2.5} strokeLinecap="round">
        <Circle cx={20} cy={20} r={10} stroke={Colors.getWithAlpha('primaryGreen', 0.2)} />
        <Circle cx={20} cy={20} r={10} stroke={Colors.get('primaryGreen')} strokeDasharray="18 63" />
      </Svg>
    </Animated.View>
  );
}
