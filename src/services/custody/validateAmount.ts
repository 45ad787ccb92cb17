import type { IntlShape } from 'react-intl';
import { parseDecimal } from '@corvane/utils/decimal';

/** Why an amount can't leave an account: nothing when it can, or while the balance isn't known. */
export function validateAmount(amount: string, availableBalance: string | undefined, { formatMessage }: IntlShape) {
  const balance = parseDecimal(availableBalance);
  if (!balance || !parseDecimal(amount)?.gt(balance)) return undefined;
  return { amount: formatMessage({ id: '50Vwer', defaultMessage: 'Not enough balance.' }) };
}
