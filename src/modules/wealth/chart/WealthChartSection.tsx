import { type RefObject, useMemo } from 'react';
import type { ScrollView } from 'react-native-gesture-handler';
import type { WealthTimePeriodFilterOption } from '@corvane/constants/assets';
import { StackedAreaChart } from '@kit/StackedAreaChart';
import type { AssetMetadata } from '@/services/portfolio/assetsMetadata';
import type { PortfolioSnapshot } from '@/services/portfolio/types';
import {
  type ChartPoint,
  isWealthChartDataInsufficient,
  resolveCombinedWealthChartProperties,
  resolveWealthChartProperties,
} from './chartProperties';
import { NoChartData } from './NoChartData';
import { renderWealthGraphSkeleton } from './renderWealthGraphSkeleton';
import { WealthTimePeriodFilter } from './WealthTimePeriodFilter';

type WealthChartSectionProps = {
  assetsMetadata: readonly AssetMetadata[];
  portfolioSnapshots?: readonly PortfolioSnapshot[];
  timePeriodFilterValue: WealthTimePeriodFilterOption;
  onTimePeriodFilterValueChange: (period: WealthTimePeriodFilterOption) => void;
  onChartCursorInteractionStart?: () => void;
  onChartCursorChange?: (point: ChartPoint) => void;
  onChartCursorInteractionEnd?: () => void;
  chartHeight?: number;
  showTickLabels?: boolean;
  /** One area for the whole portfolio. */
  combined?: boolean;
  loading?: boolean;
  scrollViewRef?: RefObject<ScrollView | null>;
};

const downsampleOptions = { pixelsPerPoint: 10 };

export function WealthChartSection({
  assetsMetadata,
  portfolioSnapshots,
  timePeriodFilterValue,
  onTimePeriodFilterValueChange,
  onChartCursorInteractionStart,
  onChartCursorChange,
  onChartCursorInteractionEnd,
  chartHeight = 230,
  showTickLabels = true,
  combined = false,
  loading = false,
  scrollViewRef,
}: WealthChartSectionProps) {
  const chart = useMemo(
    () =>
      combined
        ? resolveCombinedWealthChartProperties(portfolioSnapshots)
        : resolveWealthChartProperties(portfolioSnapshots, assetsMetadata),
    [assetsMetadata, combined, portfolioSnapshots],
  );
  const isInsufficient = isWealthChartDataInsufficient(chart.data, chart.keys);
  return (
    <>
      {!loading && isInsufficient ? (
        <NoChartData height={chartHeight} />
      ) : (
        <StackedAreaChart
          {...chart}
          loading={loading}
          renderLoadingSkeleton={renderWealthGraphSkeleton}
          onCursorInteractionStart={onChartCursorInteractionStart}
          onCursorChange={onChartCursorChange}
          onCursorInteractionEnd={onChartCursorInteractionEnd}
          showXAxisTickLabels={showTickLabels}
          xAxisTickCount={5}
          height={chartHeight}
          downsampleOptions={downsampleOptions}
          scrollViewRef={scrollViewRef}
        />
      )}
      <WealthTimePeriodFilter value={timePeriodFilterValue} onChange={onTimePeriodFilterValueChange} />
    </>
  );
}
