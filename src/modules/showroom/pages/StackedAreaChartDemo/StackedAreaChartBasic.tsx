import { useEffect, useRef, useState } from 'react';
import { useNumberFormatting } from '@corvane/utils/useNumberFormatting';
import { Button } from '@kit/Button';
import { Content } from '@kit/Content';
import { DynamicText, type DynamicTextHandle } from '@kit/DynamicText';
import { LinearLayout } from '@kit/LinearLayout';
import { Slider } from '@kit/Slider';
import { StackedAreaChart } from '@kit/StackedAreaChart';
import { Typography } from '@kit/Typography';
import {
  generateRandomStackData,
  getKeysFromData,
  getPredefinedStackData,
  getRandom,
  type StackPoint,
} from './sampleData';

const FIRST_LOAD_DELAY = 1000;
const LONGEST_DELAY = 2000;

const dateOf = (point?: StackPoint) => point && new Date(point.x).toLocaleDateString('en-US');
const timeOf = (point?: StackPoint) =>
  point && new Date(point.x).toLocaleTimeString('en-US', { hour: '2-digit', minute: '2-digit' });

const Ends = ({ first, last }: { first?: string; last?: string }) => (
  <Content flexDirection="row" justifyContent="space-between">
    <Typography.Caption foregroundAlpha={0.5}>{first}</Typography.Caption>
    <Typography.Caption foregroundAlpha={0.5}>{last}</Typography.Caption>
  </Content>
);

export function StackedAreaChartBasic() {
  const { formatMoneyAmount } = useNumberFormatting();
  const [data, setData] = useState<StackPoint[]>();
  const [keys, setKeys] = useState<string[]>();
  const [loading, setLoading] = useState(true);
  const [maxPoints, setMaxPoints] = useState<number>();
  const [pixelsPerPoint, setPixelsPerPoint] = useState(1);
  const [tickCount] = useState(() => getRandom(3, 5));
  const valueText = useRef<DynamicTextHandle>(null);
  const pendingLoads = useRef(new Set<ReturnType<typeof setTimeout>>());

  const load = (delay: number) => {
    const pending = setTimeout(() => {
      setLoading(false);
      showRandomData();
    }, delay);
    pendingLoads.current.add(pending);
  };
  const show = (points?: StackPoint[]) => {
    setData(points);
    setKeys(points && getKeysFromData(points));
  };
  const showRandomData = () => show(generateRandomStackData());
  useEffect(() => {
    const loads = pendingLoads.current;
    load(FIRST_LOAD_DELAY);
    return () => loads.forEach(clearTimeout);
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const [first, last] = [data?.[0], data?.at(-1)];
  const valueOf = (point?: StackPoint) => formatMoneyAmount(point?.y1?.toFixed(2)) ?? '';
  return (
    <>
      <Content leftMargin={16} rightMargin={16}>
        <DynamicText ref={valueText} style={Typography.Header3Preset}>
          {valueOf(last)}
        </DynamicText>
        <Ends first={dateOf(first)} last={dateOf(last)} />
        <Ends first={timeOf(first)} last={timeOf(last)} />
      </Content>
      <StackedAreaChart
        data={data}
        keys={keys}
        loading={loading}
        height={190}
        xAxisTickCount={tickCount}
        downsampleOptions={{ maxPoints, pixelsPerPoint }}
        onCursorChange={(point) => valueText.current?.setText(valueOf(point))}
        onCursorInteractionEnd={() => valueText.current?.resetToPropValues()}
      />
      <Content spacing={24}>
        <Content bottomSpacing={24}>
          <Content bottomSpacing={8}>
            <Typography.Body>Downsampling</Typography.Body>
          </Content>
          <Typography.Small foregroundAlpha={0.6}>
            Optimize the dataset visualization using the convenient downsampling params supported by the chart component
          </Typography.Small>
        </Content>
        <Content bottomSpacing={24} maxWidth="100%">
          <Typography.SmallBody>Max datapoints (defaults to chart width at max): {maxPoints}</Typography.SmallBody>
          <Slider
            aria-label="Max datapoints"
            value={maxPoints}
            step={1}
            minimumValue={2}
            maximumValue={data?.length ?? 2}
            onValueChange={setMaxPoints}
          />
        </Content>
        <Content bottomSpacing={12}>
          <Typography.SmallBody>Pixels per point (defaults to 1): {pixelsPerPoint}</Typography.SmallBody>
          <Slider
            aria-label="Pixels per point"
            value={pixelsPerPoint}
            step={1}
            minimumValue={1}
            maximumValue={60}
            onValueChange={setPixelsPerPoint}
          />
        </Content>
      </Content>
      <Content spacing={24} topSpacing={0}>
        <LinearLayout direction="column" gap={8}>
          <Typography.Small foregroundAlpha={0.6} textAlign="center">
            Generate & load random set of data or use a predefined dataset (random delay included to simulate real
            conditions)
          </Typography.Small>
          <Button
            loading={loading}
            onPress={() => {
              setLoading(true);
              load(Math.random() * LONGEST_DELAY);
            }}
          >
            Generate Random Data
          </Button>
          <Button loading={loading} onPress={showRandomData}>
            Generate Random Data (no delay)
          </Button>
          <Button loading={loading} onPress={() => show(getPredefinedStackData())}>
            Set Predefined Realistic Data
          </Button>
          <Button loading={loading} onPress={() => show(undefined)}>
            Set Empty Data
          </Button>
          <Button onPress={() => setLoading(!loading)}>Toggle loading</Button>
        </LinearLayout>
      </Content>
    </>
  );
}
