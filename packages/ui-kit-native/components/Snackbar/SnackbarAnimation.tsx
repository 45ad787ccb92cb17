import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { Transitions } from '../tokens/Spacing';
import { Duration } from './Duration';

type SnackbarAnimationProps = PropsWithChildren<{
  bottomPosition: number;
  duration?: number;
  onTouchStart: () => void;
  onHideAnimationEnd: () => void;
}>;

/** Lifts a card in, keeps it for its time, lets it sink out and then says so, once. */
export function SnackbarAnimation({
  bottomPosition,
  duration = Duration.long,
  onTouchStart,
  onHideAnimationEnd,
  children,
}: SnackbarAnimationProps) {
  const [shown] = useState(() => new Animated.Value(0)); // the browser has no useAnimatedValue
  const onHidden = useRef(onHideAnimationEnd);
  useEffect(() => {
    onHidden.current = onHideAnimationEnd;
  });
  useEffect(() => {
    const move = (toValue: number) =>
      Animated.timing(shown, { toValue, duration: Transitions.duration.normal, useNativeDriver: true });
    const cycle = Animated.sequence([move(1), Animated.delay(duration), move(0)]);
    cycle.start(({ finished }) => finished && onHidden.current());
    return () => cycle.stop();
  }, [duration, shown]);
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  return (
    <Animated.View
      accessibilityLiveRegion="polite"
      role="status"
      onTouchStart={onTouchStart}
      style={{
        position: 'absolute',
        left: 0,
        right: 0,
        bottom: bottomPosition,
        zIndex: 1000,
        elevation: 1000,
        opacity: shown,
        transform: [{ translateY }],
      }}
    >
      {children}
    </Animated.View>
  );
}
