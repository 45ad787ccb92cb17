import type { IntlShape } from 'react-intl';

export type FiatSendValues = { iban: string; bic: string; memo: string };
type Rule = [isKept: (text: string) => boolean, message: string];

/** The rules of each field in their order, for the text without its outer spaces. */
export const fiatSendSchema = (
  formatMessage: IntlShape['formatMessage'],
): Record<keyof FiatSendValues, readonly Rule[]> => ({
  iban: [
    [(iban) => iban !== '', formatMessage({ id: 'x', defaultMessage: 'Please enter the IBAN' })],
    [
      (iban) => /^[A-Z]{2}[0-9]{2}[A-Z0-9]{4,30}$/.test(iban),
      formatMessage({ id: 'x', defaultMessage: 'Invalid IBAN format' }),
    ],
  ],
  bic: [
    [(bic) => bic !== '', formatMessage({ id: 'x', defaultMessage: 'Please enter the BIC' })],
    [
      ({ length }) => length >= 8,
      formatMessage({ id: 'x', defaultMessage: 'BIC should be minimum 8 characters long' }),
    ],
    [
      ({ length }) => length <= 11,
      formatMessage({ id: 'x', defaultMessage: 'BIC should be maximum 11 characters long' }),
    ],
    [
      (bic) => /^[A-Z]{6}[A-Z0-9]{2}([A-Z0-9]{3})?$/.test(bic),
      formatMessage({ id: 'x', defaultMessage: 'Invalid BIC format' }),
    ],
  ],
  memo: [
    [
      ({ length }) => length <= 15,
      formatMessage({ id: 'x', defaultMessage: 'memo should be up to 15 characters long' }),
    ],
    [
      (memo) => /^[A-Za-z0-9 ]+$/.test(memo),
      formatMessage({
        id: 'x',
        defaultMessage: 'Memo should be alphanumeric (including spaces) and up to 15 characters long',
      }),
    ],
  ],
});
