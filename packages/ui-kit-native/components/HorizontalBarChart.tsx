import { View } from 'react-native';
import { Content } from './Content';
import { List } from './List';
import { Colors } from './tokens/Colors';
import { Typography } from './Typography';

type BarItem = { value: number; color: string; label: string; formattedValue: string };

type HorizontalBarChartProps = { chartData: readonly BarItem[]; height?: number; withLegend?: boolean };

/** How a whole splits into parts; an empty bar when there is nothing to split. */
export function HorizontalBarChart({ chartData, height, withLegend = false }: HorizontalBarChartProps) {
  const total = chartData.reduce((sum, { value }) => sum + value, 0);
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
              <View key={label} style={{ width: `${(value / total) * 100}%`, height, backgroundColor: color }} />
            ))}
        </View>
      </Content>
      {withLegend && (
        <Content>
          {chartData.map(({ color, label, formattedValue }) => (
            <Content key={label} flexDirection="row" justifyContent="space-between" gap={8}>
              <Content flexDirection="row" alignItems="center" flexShrink={1} bottomSpacing={4}>
                <Content spacing={4}>
                  <List.IconDot size={10} color={color} />
                </Content>
                <Content flexShrink={1}>
                  <Typography.Small>{label}</Typography.Small>
                </Content>
              </Content>
              <Typography.Small>{formattedValue}</Typography.Small>
            </Content>
          ))}
        </Content>
      )}
    </Content>
  );
}
