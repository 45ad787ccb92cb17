import { View } from 'react-native';
import { Typography } from '../Typography';
import type { YAxisTick } from './yAxisTicks';

type YAxisLabelsProps = {
  height?: number;
  labelColumnWidth?: number;
  labelColumnSpacing?: number;
  ticks: readonly YAxisTick[];
};

export const YAxisLabels = ({
  height = 0,
  labelColumnWidth = 30,
  labelColumnSpacing = 16,
  ticks,
}: YAxisLabelsProps) => (
  <View style={{ width: labelColumnWidth, height, flexShrink: 0, marginRight: labelColumnSpacing }}>
    {ticks.map(({ label, yOffset, isInitialValue }) => (
      // A label longer than the column reaches into the margin on its left.
      <View key={yOffset} style={{ position: 'absolute', top: yOffset - 7.75, right: 0, left: -labelColumnWidth }}>
        <Typography.Small textAlign="right" numberOfLines={1} foregroundAlpha={isInitialValue ? 1 : 0.5}>
          {label}
        </Typography.Small>
      </View>
    ))}
  </View>
);
