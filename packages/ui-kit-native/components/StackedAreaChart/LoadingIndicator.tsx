import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { ActivityIndicator } from '../ActivityIndicator';

/** A spinner that grows and fades in over a chart while its data loads. */
export function LoadingIndicator({ loading = false }: { loading?: boolean }) {
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.set(withTiming(loading ? 1 : 0, { duration: 200, easing: Easing.inOut(Easing.ease) }));
  }, [loading, shown]);
  const style = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ scale: 0.5 + 0.5 * shown.get() }],
  }));
  return (
    <Animated.View pointerEvents="none" aria-hidden={!loading} style={[StyleSheet.absoluteFill, styles.layer, style]}>
      <ActivityIndicator foreground="primaryBlack" size={32} animating={loading} hidesWhenStopped={false} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { zIndex: 10, alignItems: 'center', justifyContent: 'center' },
});
