import type { Currency } from '@corvane/constants/api';
import { Unit } from '@corvane/constants/currencies';
import { Decimal } from '@corvane/utils/decimal';
import { money } from '@corvane/utils/money';
import { useStrigaWalletQuery } from '@/graphql/generated/bankingUser';
import { precisionMap } from './currencyPairs';

/** What can be spent of one currency at the banking partner, in whole coins. */
export function useStrigaBalance<Code extends Currency>({ currency }: { currency: Code }) {
  const { data, loading, error, refetch } = useStrigaWalletQuery({ fetchPolicy: 'cache-and-network' });
  const wallet = data?.strigaWallet?.[currency];
  const { valueString } = money.convertAmount({ value: wallet?.balance || '0', currency, unit: Unit.SMALLEST });
  // Cut from the exact text: a balance that is rounded up can't be spent.
  const availableBalance = data && new Decimal(valueString).toFixed(precisionMap[currency], Decimal.ROUND_DOWN);
  return { wallet, availableBalance, loading, error, refetch };
}
