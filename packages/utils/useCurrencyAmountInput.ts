import type { CurrencyPair } from '@corvane/constants/api';
import { CRYPTO_PRECISION, FIAT_PRECISION } from '@corvane/constants/currencies';
import { useGetStrigaExchangeRatesQuery } from '@/graphql/generated/transfers';
import { parseDecimal } from './decimal';
import { isFiat } from './money';
import { readTypedAmount } from './sanitizeAmount';

type Rate = { price?: string | null; buy?: string | null; sell?: string | null };

const priceOf = (rate: Rate | null | undefined) => {
  const [price, buy, sell] = [rate?.price, rate?.buy, rate?.sell].map(parseDecimal);
  return price ?? (buy && sell && buy.plus(sell).div(2));
};

const sanitize = (text: string, currency: string) =>
  readTypedAmount(text, isFiat(currency) ? FIAT_PRECISION : CRYPTO_PRECISION);

/** Converts between euro and a coin at the banking partner's price while an amount is typed. */
export function useCurrencyAmountInput({ currencyPair }: { currencyPair?: CurrencyPair; isStriga?: boolean }) {
  const { data, loading, error } = useGetStrigaExchangeRatesQuery();
  const price = priceOf(currencyPair && data?.strigaExchangeRates?.[currencyPair]);

  /** The empty text while there is no price, or no number. */
  const getCryptoFromFiat = (fiat: string) =>
    price?.gt(0) ? (parseDecimal(fiat)?.div(price).toFixed(CRYPTO_PRECISION) ?? '') : '';
  const getFiatFromCrypto = (crypto: string) =>
    price ? (parseDecimal(crypto)?.times(price).toFixed(FIAT_PRECISION) ?? '') : '';

  return { cryptoPriceInFiat: price?.toNumber(), getCryptoFromFiat, getFiatFromCrypto, sanitize, loading, error };
}
