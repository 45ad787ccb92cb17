import { defineMessages, useIntl } from 'react-intl';
import { WealthTimePeriodFilterOption } from '@corvane/constants/assets';
import { FilterButtonsBar } from '@kit/FilterButtonsBar';

const labels = defineMessages({
  day: { id: 'zWgbGg', defaultMessage: 'Today' },
  week: { id: 'sd2ieZ', defaultMessage: 'Week' },
  month: { id: 'TBovrx', defaultMessage: 'Month' },
  year: { id: 'IFo1oo', defaultMessage: 'Year' },
  all: { id: 'QxRc9W', defaultMessage: 'All-time' },
});

type WealthTimePeriodFilterProps = {
  value?: WealthTimePeriodFilterOption;
  onChange?: (period: WealthTimePeriodFilterOption) => void;
};

export function WealthTimePeriodFilter({
  value = WealthTimePeriodFilterOption.Month,
  onChange,
}: WealthTimePeriodFilterProps) {
  const { formatMessage } = useIntl();
  const options = Object.values(WealthTimePeriodFilterOption).map((period) => ({
    label: formatMessage(labels[period]),
    value: period,
  }));
  return <FilterButtonsBar options={options} value={value} onChange={onChange} />;
}
