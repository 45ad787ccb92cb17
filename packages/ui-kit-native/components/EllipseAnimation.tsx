import Animated, { useReducedMotion } from 'react-native-reanimated';
import Svg, { Ellipse } from 'react-native-svg';
import { Colors } from './tokens/Colors';

const ellipses = [
  { turn: 0, color: 'primaryForest' },
  { turn: 60, color: 'secondarySeagrass' },
  { turn: 120, color: 'primaryMandarin' },
] as const;

const rotation = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: '6s',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;

/** Three crossed ellipses that turn while something loads. */
export function EllipseAnimation({ size }: { size: number }) {
  const isStill = useReducedMotion();
  return (
    <Animated.View style={[{ width: size, height: size }, !isStill && rotation]}>
      <Svg width={size} height={size} viewBox="-50 -50 100 100" fill="none">
        {ellipses.map(({ turn, color }) => (
          <Ellipse key={turn} rx={46} ry={18} rotation={turn} stroke={Colors.get(color)} strokeWidth={2.5} />
        ))}
      </Svg>
    </Animated.View>
  );
}
