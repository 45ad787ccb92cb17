import type { MessageDescriptor } from 'react-intl';
import { countries, type Countries } from '@corvane/constants/countries';
import { countryNames } from '@corvane/constants/countryNames';
import german from './countries/de.json';
import spanish from './countries/es.json';
import french from './countries/fr.json';
import vietnamese from './countries/vi.json';
import { addMessages } from './messagesMap';

// These texts load with the first screen that shows countries, so they stand apart from the catalogs.
for (const [locale, texts] of Object.entries({ de: german, es: spanish, fr: french, vi: vietnamese })) {
  addMessages(
    locale,
    Object.fromEntries(
      countries.flatMap((code) => [
        [`countries.${code}.name`, texts[code].name],
        [`countries.${code}.nationality`, texts[code].nationality],
      ]),
    ),
  );
}

type CountryMessages = Readonly<Record<Countries | `${Countries}_nationality`, MessageDescriptor>>;

/** A country's name under its code, and the nationality under the code with "_nationality". */
export const countryMessages = Object.fromEntries(
  countries.flatMap((code) => [
    [code, { id: `countries.${code}.name`, defaultMessage: countryNames[code].name }],
    [`${code}_nationality`, { id: `countries.${code}.nationality`, defaultMessage: countryNames[code].nationality }],
  ]),
) as CountryMessages;
