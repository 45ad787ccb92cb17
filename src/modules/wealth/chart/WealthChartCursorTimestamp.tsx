import { type Ref, useImperativeHandle, useRef } from 'react';
import { useIntl } from 'react-intl';
import { DynamicText, type DynamicTextHandle } from '@kit/DynamicText';
import { Typography } from '@kit/Typography';

export type TimestampHandle = { displayValue: (time: number) => void; clear: () => void };

/** The time under the chart's cursor. */
export function WealthChartCursorTimestamp({ ref }: { ref?: Ref<TimestampHandle> }) {
  const { formatDate } = useIntl();
  const text = useRef<DynamicTextHandle>(null);
  useImperativeHandle(
    ref,
    () => ({
      displayValue: (time) => {
        const format = { year: 'numeric', month: 'short', day: 'numeric', hour: 'numeric', minute: 'numeric' } as const;
        text.current?.setText(formatDate(time, format));
      },
      clear: () => text.current?.setText(''),
    }),
    [formatDate],
  );
  return <DynamicText ref={text} style={[Typography.SmallPreset, { textAlign: 'right' }]} />;
}
