import { Decimal, parseDecimal } from '@corvane/utils/decimal';

export const toEuros = (cents: number) => new Decimal(cents).div(100).toFixed();

/**
 * Drops what is less than a cent. Not a number for a text that is none. A comma divides euros from cents, as most of
 * Europe writes it; before three digits it would divide thousands elsewhere, so that nobody knows what is meant.
 */
export const toCents = (euros: string) =>
  parseDecimal(euros.replace(/,(?=\d{0,2}$)/, '.'))
    ?.times(100)
    .integerValue(Decimal.ROUND_DOWN)
    .toNumber() ?? NaN;
