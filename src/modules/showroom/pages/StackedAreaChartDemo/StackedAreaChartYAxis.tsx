import { useState } from 'react';
import { Content } from '@kit/Content';
import { StackedAreaChart } from '@kit/StackedAreaChart';
import { useTheme } from '@kit/theme/ThemeProvider';
import { Typography } from '@kit/Typography';
import { getPredefinedFakeData, getPredefinedFakeData2 } from './sampleData';

const examples = [
  {
    text: 'Y axis with default tick labels showing formatted values',
    getData: getPredefinedFakeData2,
    type: 'value',
  },
  { text: 'It can also show how the value changed over time', getData: getPredefinedFakeData, type: 'valueChange' },
  {
    text: 'Or aternatively, shows how the value changed over time expressed in percent',
    getData: getPredefinedFakeData,
    type: 'percentChange',
  },
] as const;
const keys = ['value'];

export function StackedAreaChartYAxis() {
  const { palette } = useTheme();
  const [charts] = useState(() => examples.map(({ getData, ...example }) => ({ ...example, data: getData() })));
  return (
    <Content bottomSpacing={24}>
      <Content bottomSpacing={16}>
        <Typography.Body>Chart with the Y axis labels</Typography.Body>
      </Content>
      {charts.map(({ text, data, type }) => (
        <Content key={type} bottomSpacing={36}>
          <Content bottomSpacing={4}>
            <Typography.Small foregroundAlpha={0.6}>{text}</Typography.Small>
          </Content>
          <StackedAreaChart
            data={data}
            keys={keys}
            xKey="time"
            colors={[palette.getWithAlpha('info', 1)]}
            height={170}
            showXAxisTickLabels={false}
            showYAxisTickLabels
            showYAxisTickLines
            yAxisTickLabelType={type}
            downsampleOptions={{ pixelsPerPoint: 10 }}
          />
        </Content>
      ))}
    </Content>
  );
}
