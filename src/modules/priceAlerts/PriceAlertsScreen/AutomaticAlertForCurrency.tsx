import { useIntl } from 'react-intl';
import type { CryptoCurrency } from '@corvane/constants/assets';
import { ListItem } from '@kit/ListItem';
import { Switch } from '@kit/Switch';
import { currencyNames } from '@corvane/utils/assetMessages';
import { alertIcons } from './alertIcons';
import { useAutomaticAlertForCurrency } from './useAutomaticAlertForCurrency';

type AutomaticAlertForCurrencyProps = { currency: CryptoCurrency; divider?: boolean };

export function AutomaticAlertForCurrency({ currency, divider }: AutomaticAlertForCurrencyProps) {
  const { formatMessage } = useIntl();
  const { toggleAutomaticAlertsForCurrency, isCurrencyAlertOn, loading } = useAutomaticAlertForCurrency(currency);
  const Icon = alertIcons[currency];
  const names = { currency: formatMessage(currencyNames[currency]) };
  const title = formatMessage({ id: '0P1ABV', defaultMessage: 'Automatic {currency} Price Alerts' }, names);
  if (loading) return null;
  return (
    <ListItem
      icon={<Icon />}
      title={title}
      description={formatMessage({ id: '78Qn2E', defaultMessage: 'When {currency} price moves.' }, names)}
      titleRight={
        isCurrencyAlertOn !== undefined && (
          <Switch
            accessibilityLabel={title}
            checked={isCurrencyAlertOn}
            onValueChange={toggleAutomaticAlertsForCurrency}
          />
        )
      }
      divider={divider}
    />
  );
}
