import type { CurrencyPair } from '@corvane/constants/api';
import type { GetStrigaExchangeRatesQuery } from '@/graphql/generated/transfers';
import { parseDecimal } from './decimal';

/** The banking partner's price of one coin, or else the mean of its buying and selling price. */
export function priceIn(rates?: GetStrigaExchangeRatesQuery, currencyPair?: CurrencyPair) {
  const rate = currencyPair && rates?.strigaExchangeRates?.[currencyPair];
  const [price, buy, sell] = [rate?.price, rate?.buy, rate?.sell].map(parseDecimal);
  return price ?? (buy && sell && buy.plus(sell).div(2));
}
