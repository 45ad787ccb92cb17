import { Pressable, View } from 'react-native';
import Svg, { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Text } from 'react-native-svg';
import { pathThrough, smoothSlopes } from '@kit/StackedAreaChart/curve';
import { linearScale } from '@kit/StackedAreaChart/scale';
import { Typography } from '@kit/Typography';

/** A colour at a given opacity. */
export type ColorFunction = (opacity: number) => string;

type LineChartProps = {
  id: string;
  width: number;
  height: number;
  labels: readonly string[];
  series: readonly (readonly number[])[];
  gradient: readonly [from: string, to: string];
  color: ColorFunction;
  labelColor: ColorFunction;
  yAxisLabel: string;
  yAxisSuffix: string;
  decimalPlaces?: number;
  isSmooth?: boolean;
  lineWidth?: number;
  dots?: { radius: number; strokeWidth: number; stroke: string };
  withShadow?: boolean;
  withInnerLines?: boolean;
  fromZero?: boolean;
  legend?: string;
  onDotPress?: (value: number) => void;
};

const LEVELS = [0, 0.25, 0.5, 0.75, 1];
const TOUCH_SIZE = 44;

export function LineChart({
  id,
  width,
  height,
  labels,
  series,
  gradient: [from, to],
  color,
  labelColor,
  yAxisLabel,
  yAxisSuffix,
  decimalPlaces = 2,
  isSmooth = false,
  lineWidth = 3,
  dots = { radius: 4, strokeWidth: 0, stroke: 'none' },
  withShadow = true,
  withInnerLines = true,
  fromZero = false,
  legend,
  onDotPress,
}: LineChartProps) {
  const values = series.flat();
  const plot = { left: 64, right: width - 24, top: legend ? 44 : 24, bottom: height - 36 };
  const range = [fromZero ? 0 : Math.min(...values), Math.max(...values)] as const;
  const yScale = linearScale(range, [plot.bottom, plot.top]);
  const xScale = linearScale([0, labels.length - 1], [plot.left, plot.right]);
  const lines = series.map((line) => {
    const xs = line.map((_, index) => xScale(index));
    const ys = line.map(yScale);
    const slopes = smoothSlopes(xs, ys);
    return ys.map((y, index) => ({ x: xs[index] ?? 0, y, slope: isSmooth ? slopes[index] : undefined }));
  });
  const text = { fill: labelColor(1), fontFamily: Typography.SmallPreset.fontFamily, fontSize: 11 };
  return (
    <View style={{ width, height, marginVertical: 8, borderRadius: 16, overflow: 'hidden' }}>
      <Svg width={width} height={height} fill="none">
        <Defs>
          <LinearGradient id={id} x1="0" y1="1" x2="1" y2="0">
            <Stop offset="0" stopColor={from} />
            <Stop offset="1" stopColor={to} />
          </LinearGradient>
        </Defs>
        <Rect width={width} height={height} fill={`url(#${id})`} />
        {LEVELS.map((level) => {
          const value = range[0] + level * (range[1] - range[0]);
          return (
            <G key={level}>
              {(withInnerLines || !level) && (
                <Path d={`M${plot.left} ${yScale(value)}H${plot.right}`} stroke={color(0.2)} strokeDasharray="5, 10" />
              )}
              <Text {...text} x={plot.left - 12} y={yScale(value) + 4} textAnchor="end">
                {`${yAxisLabel}${value.toFixed(decimalPlaces)}${yAxisSuffix}`}
              </Text>
            </G>
          );
        })}
        {labels.map((label, index) => (
          <Text key={label} {...text} x={xScale(index)} y={height - 14} textAnchor="middle">
            {label}
          </Text>
        ))}
        {legend && (
          <Text {...text} x={width / 2} y={24} textAnchor="middle">
            {legend}
          </Text>
        )}
        {lines.map((line, index) => (
          <G key={index}>
            {withShadow && (
              <Path
                d={`M${plot.left} ${plot.bottom}L${line[0]?.x} ${line[0]?.y}${pathThrough(line)}V${plot.bottom}Z`}
                fill={color(0.15)}
              />
            )}
            <Path
              d={`M${line[0]?.x} ${line[0]?.y}${pathThrough(line)}`}
              stroke={color(1)}
              strokeWidth={lineWidth}
              strokeLinejoin="round"
            />
            {line.map(({ x, y }) => (
              <Circle
                key={x}
                cx={x}
                cy={y}
                r={dots.radius}
                fill={color(1)}
                stroke={dots.stroke}
                strokeWidth={dots.strokeWidth}
              />
            ))}
          </G>
        ))}
      </Svg>
      {onDotPress &&
        series[0]?.map((value, index) => (
          <Pressable
            key={labels[index]}
            role="button"
            aria-label={`${labels[index]}: ${value}`}
            onPress={() => onDotPress(value)}
            style={{
              position: 'absolute',
              left: xScale(index) - TOUCH_SIZE / 2,
              top: yScale(value) - TOUCH_SIZE / 2,
              width: TOUCH_SIZE,
              height: TOUCH_SIZE,
            }}
          />
        ))}
    </View>
  );
}
