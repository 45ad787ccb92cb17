import { View } from 'react-native';
import { CryptoCurrency } from '@corvane/constants/assets';
import { EventNames } from '@corvane/constants/events';
import { useScreenOnComponentMount } from '@/services/telemetry/analytics';
import { AutomaticAlertForCurrency } from './AutomaticAlertForCurrency';
import { CurrencyFilterOptions } from './currencyFilter';
import { SectionCaption } from './SectionCaption';

export function AutomaticAlerts({ currencyFilter }: { currencyFilter: CurrencyFilterOptions }) {
  useScreenOnComponentMount(EventNames.PRICE_ALERTS_SCREEN);
  return (
    <View>
      <SectionCaption />
      {currencyFilter !== CurrencyFilterOptions.ETHEREUM && (
        <AutomaticAlertForCurrency
          currency={CryptoCurrency.BTC}
          divider={currencyFilter === CurrencyFilterOptions.ALL}
        />
      )}
      {currencyFilter !== CurrencyFilterOptions.BITCOIN && <AutomaticAlertForCurrency currency={CryptoCurrency.ETH} />}
    </View>
  );
}
