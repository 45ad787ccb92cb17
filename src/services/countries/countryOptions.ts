import type { IntlShape } from 'react-intl';
import { countries, type Countries } from '@corvane/constants/countries';
import { countryDialingCodes, toPhoneCode } from '@corvane/constants/countryDialingCodes';
import { eligibleCountries } from '@corvane/constants/eligibleCountries';
import { countryMessages } from '@/i18n/countryMessages';

// Lists keep the English order in every language.

type Intl = Pick<IntlShape, 'formatMessage'>;
export type CountryOption<Value extends string = Countries> = { label: string; value: Value };

export const excludedCountries: readonly Countries[] = ['US', 'UM'];
export const excludedIdentificationDocuments = excludedCountries;
export const featuredCountries: readonly Countries[] = ['DE'];
export const featuredIdentificationDocuments = featuredCountries;

// prettier-ignore
export const validIdentificationDocuments: readonly Countries[] = [
  'EG', 'DZ', 'AR', 'AU', 'AO', 'AZ', 'BD', 'BE', 'BA', 'BR', 'BG', 'BF', 'CI', 'CL', 'MY', 'NA',
  'CN', 'DK', 'DE', 'EE', 'FI', 'FR', 'GH', 'GR', 'GE', 'IE', 'IS', 'IT', 'JP', 'CM', 'CA', 'KZ',
  'KE', 'KW', 'CO', 'HR', 'LB', 'LV', 'LI', 'LU', 'MW', 'MK', 'ML', 'MT', 'MA', 'MX', 'NZ', 'NL',
  'NG', 'NO', 'AT', 'PE', 'PH', 'PL', 'PT', 'XK', 'RO', 'RU', 'SE', 'CH', 'RS', 'SG', 'SK', 'SI',
  'ES', 'ZA', 'KR', 'TW', 'TH', 'CZ', 'TR', 'UA', 'HU', 'US', 'VE', 'GB', 'CY',
];

const offeredCountries = countries.filter((code) => !excludedCountries.includes(code));

export const getCountryOptions = (intl: Intl, codes?: readonly Countries[] | null): CountryOption[] =>
  (codes ?? offeredCountries).map((code) => ({ label: intl.formatMessage(countryMessages[code]), value: code }));

export const getBirthPlaceOptions = (intl: Intl) => getCountryOptions(intl, countries);

export const getNationalityOptions = (intl: Intl, codes?: readonly Countries[] | null): CountryOption[] =>
  (codes ?? offeredCountries).map((code) => ({
    label: intl.formatMessage(countryMessages[`${code}_nationality`]),
    value: code,
  }));

/** The names of the countries whose residents can have an account. */
export const getCountryLabels = (intl: Intl) => getCountryOptions(intl, eligibleCountries).map(({ label }) => label);

/** "+1876" as value and "+1 876 Jamaica" as label. Countries that share a code each have their own option. */
export const getCountryDialingCodeOptions = (intl: Intl): CountryOption<string>[] =>
  (Object.entries(countryDialingCodes) as [Countries, string][]).map(([country, code]) => ({
    label: `+${code} ${intl.formatMessage(countryMessages[country])}`,
    value: toPhoneCode(code),
  }));
