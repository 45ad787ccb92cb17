import type { IntlShape } from 'react-intl';

export type FiatSendValues = { iban: string; bic: string; memo: string };
type Rule = [isKept: (text: string) => boolean, message: string];

/** The rules of each field in their order, for the text without its outer spaces. */
export const fiatSendSchema = (
  formatMessage: IntlShape['formatMessage'],
): Record<keyof FiatSendValues, readonly Rule[]> => ({
  iban: [
    [(iban) => iban !== '', formatMessage({ id: 'D57GtU', defaultMessage: 'Please enter the IBAN' })],
    [
      (iban) => /^[A-Z]{2}[0-9]{2}[A-Z0-9]{4,30}$/.test(iban),
      formatMessage({ id: 'RrEoxR', defaultMessage: 'Invalid IBAN format' }),
    ],
  ],
  bic: [
    [(bic) => bic !== '', formatMessage({ id: '+dGpZ7', defaultMessage: 'Please enter the BIC' })],
    [
      ({ length }) => length >= 8,
      formatMessage({ id: 'qVJmPd', defaultMessage: 'BIC should be minimum 8 characters long' }),
    ],
    [
      ({ length }) => length <= 11,
      formatMessage({ id: 'Yht1AL', defaultMessage: 'BIC should be maximum 11 characters long' }),
    ],
    [
      (bic) => /^[A-Z]{6}[A-Z0-9]{2}([A-Z0-9]{3})?$/.test(bic),
      formatMessage({ id: 'yTGBOn', defaultMessage: 'Invalid BIC format' }),
    ],
  ],
  memo: [
    [
      ({ length }) => length <= 15,
      formatMessage({ id: '7q3vyx', defaultMessage: 'memo should be up to 15 characters long' }),
    ],
    [
      (memo) => /^[A-Za-z0-9 ]+$/.test(memo),
      formatMessage({
        id: 'TbR2R2',
        defaultMessage: 'Memo should be alphanumeric (including spaces) and up to 15 characters long',
      }),
    ],
  ],
});
