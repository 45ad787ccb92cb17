import { View } from 'react-native';
import { Content } from './Content';
import { List } from './List';
import { Colors } from './tokens/Colors';
import { Typography } from './Typography';

type BarItem = { value: number; color: string; label: string; formattedValue: string };

type HorizontalBarChartProps = { chartData: readonly BarItem[]; height?: number; withLegend?: boolean };

/** A bar that is divided in proportion to the values, and grey if they add up to 0. */
export function HorizontalBarChart({ chartData, height, withLegend = false }: HorizontalBarChartProps) {
  const total = chartData.reduce((sum, { value }) => sum + Math.max(0, value), 0);
  return (
    <Content>
      <Content bottomSpacing={24}>
        <View
          style={{
            flexDirection: 'row',
            height,
            borderRadius: 4,
            overflow: 'hidden',
            backgroundColor: Colors.getWithAlpha('primaryGrey', total ? 0 : 0.5),
          }}
        >
          {total > 0 &&
            chartData.map(({ value, color, label }) => (
              <View
                key={label}
                style={{ width: `${(Math.max(0, value) / total) * 100}%`, height, backgroundColor: color }}
              />
            ))}
        </View>
      </Content>
      {withLegend && (
        <Content>
          {chartData.map(({ color, label, formattedValue }) => (
            <Content
              key={label}
              flexDirection="row"
              alignItems="center"
              justifyContent="space-between"
              gap={8}
              bottomSpacing={4}
            >
              <Content flexDirection="row" alignItems="center" flexShrink={1}>
                <Content spacing={4}>
                  <List.IconDot size={10} color={color} />
                </Content>
                <Content flexShrink={1}>
                  <Typography.Small>{label}</Typography.Small>
                </Content>
              </Content>
              <Content>
                <Typography.Small>{formattedValue}</Typography.Small>
              </Content>
            </Content>
          ))}
        </Content>
      )}
    </Content>
  );
}
