import { defineMessages } from 'react-intl';
import { CryptoCurrency } from '@corvane/constants/assets';

export const CurrencyFilterOptions = { ALL: 'all', BITCOIN: 'btc', ETHEREUM: 'eth' } as const;
export type CurrencyFilterOptions = (typeof CurrencyFilterOptions)[keyof typeof CurrencyFilterOptions];

export const currencyFilterOptions = defineMessages({
  all: { id: 'zQvVDJ', defaultMessage: 'All' },
  btc: { id: 'RkW5we', defaultMessage: 'Bitcoin' },
  eth: { id: 'D/fV+i', defaultMessage: 'Ether' },
});

export const currencyByFilter = { all: undefined, btc: CryptoCurrency.BTC, eth: CryptoCurrency.ETH };
export const filterByCurrency = { BTC: CurrencyFilterOptions.BITCOIN, ETH: CurrencyFilterOptions.ETHEREUM };
