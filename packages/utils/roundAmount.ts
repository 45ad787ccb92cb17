import { parseDecimal } from './decimal';
import { getMaxFracDigits } from './fractionDigits';

/** The amount as near as its currency shows it. `formatMoneyAmount` alone cuts what doesn't fit. */
export const roundAmount = (amount: string | null | undefined, currency: string) =>
  parseDecimal(amount)?.decimalPlaces(getMaxFracDigits(currency)).toFixed();
