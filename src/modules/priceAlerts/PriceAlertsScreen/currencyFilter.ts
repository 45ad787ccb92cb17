import { defineMessage } from 'react-intl';
import { CryptoCurrency } from '@corvane/constants/assets';
import { currencyNames } from '@corvane/utils/assetMessages';

export const CurrencyFilterOptions = { ALL: 'all', BITCOIN: 'btc', ETHEREUM: 'eth' } as const;
export type CurrencyFilterOptions = (typeof CurrencyFilterOptions)[keyof typeof CurrencyFilterOptions];

export const currencyFilterOptions = {
  all: defineMessage({ id: 'zQvVDJ', defaultMessage: 'All' }),
  btc: currencyNames.BTC,
  eth: currencyNames.ETH,
};

export const currencyByFilter = { all: undefined, btc: CryptoCurrency.BTC, eth: CryptoCurrency.ETH };
export const filterByCurrency = { BTC: CurrencyFilterOptions.BITCOIN, ETH: CurrencyFilterOptions.ETHEREUM };
