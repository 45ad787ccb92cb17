import { createIntl } from 'react-intl';
import { countries } from '@corvane/constants/countries';
import { messagesMap } from './messagesMap';

const intlOf = (locale: string) => createIntl({ locale, messages: messagesMap[locale], onError: () => {} });

test('an app that runs already finds the names when the first screen with countries opens', () => {
  const german = intlOf('de');
  const { countryMessages } = jest.requireActual<typeof import('./countryMessages')>('./countryMessages');
  expect(german.formatMessage(countryMessages.DE)).toBe('Deutschland');
  expect(german.formatMessage(countryMessages.DE_nationality)).toBe('Deutsch');
  expect(intlOf('fr').formatMessage(countryMessages.CI)).toBe("Côte d'Ivoire");
  expect(intlOf('en').formatMessage(countryMessages.KP)).toBe("Korea, Democratic People's Republic of");
});

test.each(['en', 'de', 'es', 'fr', 'vi'])('in %s each country can be told from the others', (locale) => {
  const { countryMessages } = jest.requireActual<typeof import('./countryMessages')>('./countryMessages');
  const intl = intlOf(locale);
  // The two lists that people choose from; the United States are in neither list of nationalities.
  const names = countries.map((code) => intl.formatMessage(countryMessages[code]));
  const nationalities = countries
    .filter((code) => !['US', 'UM'].includes(code))
    .map((code) => intl.formatMessage(countryMessages[`${code}_nationality`]));
  expect(new Set(names).size).toBe(250);
  expect(new Set(nationalities).size).toBe(248);
});
