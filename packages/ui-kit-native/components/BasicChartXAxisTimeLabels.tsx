import { useMemo } from 'react';
import { useIntl } from 'react-intl';
import { resolveTickLabels } from './BasicChartXAxisTimeLabels/resolveTickLabels';
import { Content } from './Content';
import { Typography } from './Typography';

/** Aligns the first and the last label with the chart's edges. */
export const resolveLabelAlignment = (index: number, count: number) => {
  if (index === 0) return 'flex-start';
  return index === count - 1 ? 'flex-end' : 'center';
};

/** A row of times under a chart. */
export function BasicChartXAxisTimeLabels({ timestampValues }: { timestampValues: readonly number[] }) {
  const { formatDate } = useIntl();
  const labels = useMemo(() => resolveTickLabels(timestampValues, formatDate), [formatDate, timestampValues]);
  return (
    <Content
      flex={1}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      topSpacing={8}
      bottomSpacing={8}
    >
      {labels.map((label, index) => (
        <Content key={label} flex={1} alignItems={resolveLabelAlignment(index, labels.length)}>
          <Typography.Small foreground="primaryBlack" foregroundAlpha={0.5}>
            {label}
          </Typography.Small>
        </Content>
      ))}
      {!labels.length && <Typography.Small> </Typography.Small>}
    </Content>
  );
}
