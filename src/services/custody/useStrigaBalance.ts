import type { Currency } from '@corvane/constants/api';
import { Currencies, Unit } from '@corvane/constants/currencies';
import { Decimal } from '@corvane/utils/decimal';
import { money } from '@corvane/utils/money';
import { useStrigaWalletQuery } from '@/graphql/generated/bankingUser';
import { precisionMap } from './currencyPairs';

/** What the partner counts in the smallest unit, cut from the exact text: what is rounded up can't be spent. */
export function inWholeCoins(amount: string | number | null | undefined, currency: Currency) {
  const { valueString } = money.convertAmount({ value: amount || '0', currency, unit: Unit.SMALLEST });
  return new Decimal(valueString).toFixed(precisionMap[currency], Decimal.ROUND_DOWN);
}

/** An account that can't be had isn't an empty one. */
const options = {
  fetchPolicy: 'cache-and-network',
  context: { needs: ['balance', ...Object.values(Currencies)] },
} as const;

/** What can be spent of one currency at the banking partner, in whole coins. */
export function useStrigaBalance<Code extends Currency>({ currency }: { currency: Code }) {
  const { data, loading, error, refetch } = useStrigaWalletQuery(options);
  const wallet = data?.strigaWallet?.[currency];
  const availableBalance = data && inWholeCoins(wallet?.balance, currency);
  /** The same in the smallest unit, as the partner takes it back. A balance of ether that comes as a number ends in made-up digits. */
  const whole = { value: availableBalance ?? '0', currency, unit: Unit.BASE };
  const wholeBalance = money.convertAmount(whole, Unit.SMALLEST).valueString;
  return { wallet, availableBalance, wholeBalance, loading, error, refetch };
}
