import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Dimensions, View } from 'react-native';
import { Content } from '@kit/Content';
import { Page } from '@kit/Page';
import { ScrollView } from '@kit/ScrollView';
import { Typography } from '@kit/Typography';
import { type ColorFunction, LineChart } from './TavoChartDemo/LineChart';
import { ProgressRings } from './TavoChartDemo/ProgressRings';

const months = ['January', 'February', 'March', 'April', 'May', 'June'];
const prices = [20, 45, 28, 80, 99, 43];
const day = [
  { label: 'Eat', fraction: 0.6 },
  { label: 'Sleep', fraction: 0.4 },
  { label: 'Code', fraction: 0.8 },
];

const colorOf =
  (red: number, green: number, blue: number): ColorFunction =>
  (opacity) =>
    `rgba(${red}, ${green}, ${blue}, ${opacity})`;
const white = colorOf(255, 255, 255);

const getRandomSeries = () => months.map(() => Math.random() * 100);

const Heading = ({ children }: { children: string }) => (
  <Content spacing={8}>
    <Typography.Body fontSize={24}>{children}</Typography.Body>
  </Content>
);

export function TavoChartDemo() {
  const { goBack } = useNavigation();
  const [window] = useState(() => Dimensions.get('window'));
  const [randomSeries] = useState(() => [getRandomSeries(), getRandomSeries(), getRandomSeries()]);
  const [pressedValue, setPressedValue] = useState(0);
  const size = { width: window.width, height: 220 };
  const lineChart = { ...size, labels: months, labelColor: white, yAxisLabel: '€', yAxisSuffix: 'k' };
  return (
    <Page.WithAppbar title="New Tavo Chart" flex={1} onBackPress={goBack}>
      <View style={{ width: window.width, height: window.height }}>
        <ScrollView style={{ flex: 1, marginTop: 16, marginBottom: 100 }}>
          <Heading>Example 1: Hot Summer 🔥</Heading>
          <LineChart
            {...lineChart}
            id="summer"
            series={randomSeries.slice(0, 1)}
            isSmooth
            gradient={['#fb8c00', '#ffa726']}
            color={white}
            decimalPlaces={2}
            dots={{ radius: 6, strokeWidth: 2, stroke: '#ffa726' }}
          />
          <Heading>Example 2: A different style 😎</Heading>
          <LineChart
            {...lineChart}
            id="style"
            series={randomSeries.slice(1)}
            isSmooth
            gradient={['#a4508b', '#a88beb']}
            color={colorOf(26, 255, 146)}
            lineWidth={3}
          />
          <Heading>Example 3: Apple Watch Style ⌚️</Heading>
          <ProgressRings
            {...size}
            data={day}
            color={colorOf(8, 14, 44)}
            labelColor={colorOf(0, 0, 0)}
            strokeWidth={16}
            radius={32}
          />
          <Heading>Example 4: Straight like a line 📈</Heading>
          <Content spacing={8}>
            <Typography.Body fontSize={18}>Click on a dot: {pressedValue}k€</Typography.Body>
          </Content>
          <LineChart
            {...lineChart}
            id="line"
            series={[prices]}
            gradient={['#28313b', '#485461']}
            color={colorOf(255, 255, 244)}
            lineWidth={1}
            withInnerLines={false}
            fromZero
            legend="Bitcoin Price"
            onDotPress={setPressedValue}
          />
        </ScrollView>
      </View>
    </Page.WithAppbar>
  );
}
