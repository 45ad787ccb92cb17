import { Text } from 'react-native';
import { Content } from '@kit/Content';
import { PieChart } from '@kit/PieChart';
import { useTheme } from '@kit/theme/ThemeProvider';
import type { ColorName } from '@kit/tokens/Colors';
import { Typography } from '@kit/Typography';
import { LibraryPage } from '../LibraryPage';
import { Chart, ChartPair, Example, Explanation } from './PieChartDemo/Example';
import {
  getChartColors,
  getChartValues,
  getCustomLabelData,
  getInverseColorsData,
  getManyOverlapsData,
  getManySmallItemsData,
  getStandardData,
  inverseColors,
  type SampleItem,
} from './PieChartDemo/sampleData';

const standardValues = getChartValues(getStandardData());

/** The sample in shades of one colour. */
const useShades = (data: SampleItem[] = getStandardData(), colorName?: ColorName) => {
  const { palette } = useTheme();
  return { data: getChartValues(data), colors: getChartColors(data, palette, colorName) };
};
const inPercent = (value: number) => `${value}%`;

const PieChartBasic = () => (
  <Example title="Basic pie chart">
    <Explanation>Just a regular basic pie chart, nothing special</Explanation>
    <Chart>
      <PieChart data={standardValues} chartInnerRadius={0} />
    </Chart>
    <Explanation>Same pie chart, but this time it is a donut too</Explanation>
    <Chart>
      <PieChart data={standardValues} />
    </Chart>
  </Example>
);

function PieChartSizeMatters() {
  const green = useShades();
  return (
    <Example title="Size can be configured">
      <Explanation>For the chart itself</Explanation>
      <ChartPair>
        <PieChart {...green} chartRadius={10} />
        <PieChart {...green} chartRadius={30} />
      </ChartPair>
      <Chart>
        <PieChart {...green} chartRadius={80} />
      </Chart>
      <Explanation>And for the inner radius only</Explanation>
      <ChartPair>
        <PieChart {...green} chartRadius={10} chartInnerRadius={7} />
        <PieChart {...green} chartRadius={30} chartInnerRadius={5} />
      </ChartPair>
    </Example>
  );
}

const PieChartColorMatters = () => (
  <Example title="Color can be anything">
    <ChartPair>
      <PieChart {...useShades()} chartRadius={10} />
      <PieChart {...useShades(undefined, 'primaryOrange')} chartRadius={30} />
    </ChartPair>
    <Chart>
      <PieChart {...useShades(undefined, 'secondaryWildRose')} chartRadius={80} chartInnerRadius={60} />
    </Chart>
    <Explanation>Looks good on any background</Explanation>
    <Content topSpacing={16} bottomSpacing={16} background="black">
      <PieChart
        data={getChartValues(getInverseColorsData())}
        colors={inverseColors}
        chartRadius={60}
        chartInnerRadius={35}
        renderLabel={(value) => (
          <Content leftSpacing={4} rightSpacing={4}>
            <Typography.SmallBody foreground="white">{inPercent(value)}</Typography.SmallBody>
          </Content>
        )}
      />
    </Content>
  </Example>
);

function PieChartCustomLabels() {
  const green = useShades();
  const size = { chartRadius: 50, chartInnerRadius: 35 };
  return (
    <Example title="Custom labels">
      <Explanation>Custom formatting, preserving the default label components</Explanation>
      <Chart>
        <PieChart {...green} {...size} renderLabel={inPercent} />
      </Chart>
      <Explanation>Custom label components</Explanation>
      <Chart>
        <PieChart
          {...green}
          {...size}
          renderLabel={(value) => (
            <Content leftSpacing={8} rightSpacing={8}>
              <Typography.Header3>{inPercent(value)}</Typography.Header3>
            </Content>
          )}
        />
      </Chart>
      <Chart>
        <PieChart
          data={standardValues}
          {...size}
          renderLabel={(value, color) => <Text style={[Typography.SmallPreset, { color }]}>{inPercent(value)}</Text>}
        />
      </Chart>
      <Explanation>Conditional custom label</Explanation>
      <Chart>
        <PieChart
          {...useShades(getCustomLabelData())}
          {...size}
          renderLabel={(value) =>
            value === 30 ? (
              <Content leftSpacing={4} rightSpacing={4}>
                <Typography.SmallBody>Special</Typography.SmallBody>
              </Content>
            ) : (
              value
            )
          }
        />
      </Chart>
    </Example>
  );
}

const filters = [
  { text: 'The labels can be hidden completely with showLabels={false} prop', filter: { showLabels: false } },
  {
    text: 'Pick N labels for the arcs with the largest values with maxLabels={N} prop',
    notation: 'Example of maxLabels={3}',
    filter: { maxLabels: 3 },
  },
  {
    text: 'Only show labels for the arcs that have at least N% of the total chart space with labelMinPercent={N} prop',
    notation: 'Example of labelMinPercent={10}',
    filter: { labelMinPercent: 10 },
  },
  {
    text: 'Only show labels for the arcs that have at least N value with labelMinValue={N} prop',
    notation: 'Example of labelMinValue={20}',
    filter: { labelMinValue: 20 },
  },
];

function PieChartFilteredLabels() {
  const green = useShades();
  return (
    <Example title="Filtered labels">
      {filters.map(({ text, notation, filter }) => (
        <Content key={text}>
          <Explanation notation={notation}>{text}</Explanation>
          <Chart>
            <PieChart {...green} chartRadius={50} chartInnerRadius={35} {...filter} />
          </Chart>
        </Content>
      ))}
    </Example>
  );
}

const PieChartManyOverlaps = () => (
  <Example title="Many overlaps chart">
    <Explanation>Showcase of many overlaps on the right side of the chart</Explanation>
    <Chart>
      <PieChart {...useShades(getManyOverlapsData())} chartRadius={50} chartInnerRadius={35} />
    </Chart>
  </Example>
);

const PieChartManySmallItems = () => (
  <Example title="Many small items chart">
    <Explanation>Showcase of many small items all around. Looks ridiculous :)</Explanation>
    <Chart>
      <PieChart data={getChartValues(getManySmallItemsData())} chartRadius={50} chartInnerRadius={35} />
    </Chart>
  </Example>
);

export const PieChartDemo = () => (
  <LibraryPage title="Pie Chart" spacing={0}>
    <PieChartBasic />
    <PieChartSizeMatters />
    <PieChartColorMatters />
    <PieChartCustomLabels />
    <PieChartFilteredLabels />
    <PieChartManyOverlaps />
    <PieChartManySmallItems />
  </LibraryPage>
);
