import type { BigNumber } from 'bignumber.js';
import { Currency } from '@corvane/constants/api';
import { CRYPTO_PRECISION, FIAT_PRECISION } from '@corvane/constants/currencies';
import { Decimal } from '@corvane/utils/decimal';
import type { useNumberFormatting } from '@corvane/utils/useNumberFormatting';
import { getFiatAmount, precisionMap } from '@/services/custody/currencyPairs';
import type { TradingStackParams } from '../routes';

const PERCENTAGE_FEE = 0.01;

type Swap = TradingStackParams['StrigaSwapConfirm'];
type Format = ReturnType<typeof useNumberFormatting>['formatMoneyAmount'];

/** What is exchanged and what it costs. The fixed fee is in the currency in which the pair is quoted. */
function calculate({ crypto, cryptoPriceInFiat, direction }: Swap, fixedFee: number) {
  const [amount, rate] = [new Decimal(crypto), new Decimal(cryptoPriceInFiat)];
  const isBuy = direction === 'buy';
  const toTarget = (value: BigNumber) => (isBuy ? value.div(rate) : value.times(rate));
  const percentage = amount.times(PERCENTAGE_FEE);
  const quoted = new Decimal(fixedFee);
  // The one of these that needs no division stays exact, so that one euro never reads 0.99.
  const source = { fixed: isBuy ? quoted : quoted.div(rate), percentage };
  const target = { fixed: isBuy ? quoted.div(rate) : quoted, percentage: toTarget(percentage) };
  return {
    amount,
    gross: toTarget(amount),
    source: { ...source, total: source.fixed.plus(source.percentage) },
    target: { ...target, total: target.fixed.plus(target.percentage) },
  };
}

/** The texts of the confirmation: the app's estimate from the quote that the customer saw. */
export function getTransactionValues(swap: Swap, fixedFee: number, formatMoneyAmount: Format) {
  const { currency, destinationCurrency, euroExchangeRate } = swap;
  const { amount, gross, source, target } = calculate(swap, fixedFee);
  const inEuro = (value: BigNumber | string | number) => formatMoneyAmount(String(value));
  const withCode = (value: string, code: Currency) =>
    formatMoneyAmount(value, { currency: code, includeCurrencySymbol: false });
  const withSymbol = (value: string, code: Currency) =>
    formatMoneyAmount(value, { currency: code, includeCurrencySymbol: true });

  const bringsNothing = !gross.gt(target.total);
  if (currency === Currency.EUR) {
    // Cut like its parts, so that the figures add up.
    const total = source.total.decimalPlaces(FIAT_PRECISION, Decimal.ROUND_DOWN);
    return {
      bringsNothing,
      receivedCrypto: withCode(gross.minus(target.total).toFixed(CRYPTO_PRECISION), destinationCurrency),
      receivedFiat: inEuro(amount.minus(total)),
      sendFiat: inEuro(amount),
      corvaneFixedFeeFiat: inEuro(source.fixed),
      corvanePercentageFeeFiat: inEuro(source.percentage),
      corvaneFeeFiat: inEuro(total),
    };
  }
  const [sourceDecimals, targetDecimals] = [precisionMap[currency], precisionMap[destinationCurrency]];
  /** Where the target is euro, its own figure is the exact one. */
  const feeInEuro = (part: 'fixed' | 'percentage' | 'total') =>
    inEuro(
      destinationCurrency === Currency.EUR
        ? target[part]
        : getFiatAmount(source[part].toFixed(), currency, euroExchangeRate?.sell),
    );
  return {
    bringsNothing,
    receivedFiat: withSymbol(gross.minus(target.total).toFixed(targetDecimals), destinationCurrency),
    sendCrypto: withCode(amount.toFixed(sourceDecimals), currency),
    sendFiat: withSymbol(gross.toFixed(targetDecimals), destinationCurrency),
    corvaneFixedFeeCrypto: withCode(source.fixed.toFixed(sourceDecimals), currency),
    corvanePercentageFeeCrypto: withCode(source.percentage.toFixed(sourceDecimals), currency),
    corvaneFeeCrypto: withCode(source.total.toFixed(sourceDecimals), currency),
    corvaneFixedFeeFiat: feeInEuro('fixed'),
    corvanePercentageFeeFiat: feeInEuro('percentage'),
    corvaneFeeFiat: feeInEuro('total'),
  };
}
