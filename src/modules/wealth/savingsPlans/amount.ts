import { Decimal, parseDecimal } from '@corvane/utils/decimal';

export const toEuros = (cents: number) => new Decimal(cents).div(100).toFixed();

/** Drops what is less than a cent. Not a number for a text that is none. */
export const toCents = (euros: string) =>
  parseDecimal(euros)?.times(100).integerValue(Decimal.ROUND_DOWN).toNumber() ?? NaN;
