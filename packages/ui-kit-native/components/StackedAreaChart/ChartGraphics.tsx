import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '../theme/ThemeProvider';
import { useStackedAreaChartAnimations } from './useStackedAreaChartAnimations';
import type { YAxisTick } from './yAxisTicks';

type ChartGraphicsProps = {
  width: number;
  height: number;
  areas: readonly { key: string; color?: string; path?: string }[];
  loading: boolean;
  baselinePath?: string;
  tickLines: readonly YAxisTick[];
};

const lineStyle = { position: 'absolute', top: 0, left: 0 } as const;

export function ChartGraphics({ width, height, areas, loading, baselinePath, tickLines }: ChartGraphicsProps) {
  const { palette } = useTheme();
  const areasStyle = useStackedAreaChartAnimations({ loading, isEmpty: !areas.length });
  return (
    <View pointerEvents="none" style={{ width, height, overflow: 'hidden' }}>
      <Animated.View style={[{ transformOrigin: 'bottom' }, areasStyle]}>
        <Svg width={width} height={height}>
          {areas.map(({ key, color, path }) => (
            <Path key={key} d={path} fill={color} strokeLinecap="round" strokeLinejoin="round" />
          ))}
        </Svg>
      </Animated.View>
      <Svg width={width} height={height} fill="none" style={lineStyle}>
        {baselinePath && (
          <Path d={baselinePath} stroke={palette.getWithAlpha('black', 0.3)} strokeWidth={1} strokeDasharray="5, 5" />
        )}
        {tickLines.map(({ linePath, isInitialValue }) => (
          <Path
            key={linePath}
            d={linePath}
            stroke={palette.getWithAlpha('primaryBlack', isInitialValue ? 1 : 0.25)}
            strokeWidth={0.5}
            strokeDasharray={isInitialValue ? '5, 5' : undefined}
          />
        ))}
      </Svg>
    </View>
  );
}
