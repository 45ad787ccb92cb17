import { defineMessages } from 'react-intl';

/** The languages that the app speaks, by the codes of the `Locale` record. */
export const languageNames = defineMessages({
  en: { id: 'WkrNSk', defaultMessage: 'English' },
  de: { id: 'U/NPbq', defaultMessage: 'German' },
  es: { id: '8WtyrD', defaultMessage: 'Spanish' },
  fr: { id: 'njAU72', defaultMessage: 'French' },
  vi: { id: 'xzyHM+', defaultMessage: 'Vietnamese' },
});

/** English stands in the code. */
export type Translated = Exclude<keyof typeof languageNames, 'en'>;
