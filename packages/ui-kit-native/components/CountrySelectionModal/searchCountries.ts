import type { Country } from '../CountrySelectionModal';

/** The preferred countries in their own order, then the others as they come. */
export const withPreferredFirst = (countries: readonly Country[], preferred: readonly string[] = []) => {
  const first = preferred.flatMap((code) => countries.find(({ value }) => value === code) ?? []);
  return [...first, ...countries.filter((country) => !first.includes(country))];
};

/** The countries whose names begin with the text, or else those whose names contain it. */
export const searchCountries = (countries: readonly Country[], text: string) => {
  if (!text.trim()) return countries;
  const wanted = text.toLocaleLowerCase();
  const starting = countries.filter(({ label }) => label.toLocaleLowerCase().startsWith(wanted));
  return starting.length ? starting : countries.filter(({ label }) => label.toLocaleLowerCase().includes(wanted));
};
