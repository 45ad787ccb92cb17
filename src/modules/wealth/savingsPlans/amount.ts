import { Decimal, parseDecimal } from '@corvane/utils/decimal';
import { dropThousandsSeparators } from '@corvane/utils/sanitizeAmount';

export const toEuros = (cents: number) => new Decimal(cents).div(100).toFixed();

/**
 * Drops what is less than a cent. Not a number for a text that is none, nor for one with an exponent. A comma alone
 * divides euros from cents, as most of Europe writes it; before three digits it would divide thousands elsewhere, so that
 * nobody knows what is meant.
 */
export const toCents = (typed: string) => {
  const euros = dropThousandsSeparators(typed.replace(/[\s€]/g, '')).replace(/,(?=\d{0,2}$)/, '.');
  const amount = /e/i.test(euros) ? undefined : parseDecimal(euros);
  return amount?.times(100).integerValue(Decimal.ROUND_DOWN).toNumber() ?? NaN;
};

/** What will be sent for an amount as it was typed: "1.234,569 €" reads 1234.56. */
export const tidyEuros = (typed: string) => {
  const cents = toCents(typed);
  return new Decimal(cents).div(100).toFixed(cents % 100 ? 2 : 0);
};
