import { FormattedMessage, useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import { Content } from '@kit/Content';
import { FilterSelect } from '@kit/FilterSelect';
import { Typography } from '@kit/Typography';
import { currencyNames } from '@corvane/utils/assetMessages';
import { useScreenOnComponentMount } from '@/services/telemetry/analytics';
import { currencyByFilter, CurrencyFilterOptions, currencyFilterOptions } from './currencyFilter';

type HeaderProps = {
  currencyFilter: CurrencyFilterOptions;
  onCurrencyFilterChange: (filter: CurrencyFilterOptions) => void;
};

export function Header({ currencyFilter, onCurrencyFilterChange }: HeaderProps) {
  useScreenOnComponentMount(EventNames.PRICE_ALERTS_SCREEN);
  const { formatMessage } = useIntl();
  const filteredCurrency = currencyByFilter[currencyFilter];
  const currency = filteredCurrency
    ? formatMessage(currencyNames[filteredCurrency])
    : formatMessage({ id: 'S1PkIZ', defaultMessage: 'cryptocurrency' });
  return (
    <Content
      flexDirection="row"
      alignItems="flex-start"
      gap={16}
      windowHorizontalInset
      topSpacing={8}
      bottomSpacing={24}
    >
      <Content flex={1} gap={8}>
        <Typography.Header4>
          <FormattedMessage id="psbC8e" defaultMessage="Price Alerts" />
        </Typography.Header4>
        <Typography.SmallBody foreground="subtitleText">
          <FormattedMessage
            id="5bITHV"
            defaultMessage="Receive a mobile notification when the price of {currency} moves."
            values={{ currency }}
          />
        </Typography.SmallBody>
      </Content>
      <Content rightMargin={-8}>
        <FilterSelect
          value={currencyFilter}
          options={Object.values(CurrencyFilterOptions).map((value) => ({
            value,
            label: formatMessage(currencyFilterOptions[value]),
          }))}
          onChange={onCurrencyFilterChange}
        />
      </Content>
    </Content>
  );
}
