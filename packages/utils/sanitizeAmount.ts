import { FIAT_PRECISION } from '@corvane/constants/currencies';

/** Cleans an amount while it is typed: digits, one decimal point, and no more decimals than there may be. */
export const sanitizeAmount = (text: string, decimals = FIAT_PRECISION) => {
  const [whole = '', ...fractions] = text
    .replace(',', '.')
    .replace(/[^\d.]/g, '')
    .split('.');
  return fractions.length ? `${whole}.${fractions.join('').slice(0, decimals)}` : whole;
};

/** An amount that begins with its decimal point gets a zero before it. */
export const handleDecimalFirstInput = (text: string) => text.replace(/^[.,]/, '0.');

/** What a field shows for an amount as it is typed: ",5" reads 0.5 and "05" reads 5. */
export const readTypedAmount = (text: string, decimals?: number) =>
  handleDecimalFirstInput(sanitizeAmount(text, decimals).replace(/^0+(?=\d)/, ''));
