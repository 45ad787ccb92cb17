export type AutocompleteOption = { value: string; label?: string };

export const textOf = ({ label, value }: AutocompleteOption) => label || value;

type Reducer = (query: string, options: readonly AutocompleteOption[]) => readonly AutocompleteOption[];

/** Where the text stands in an option: in its value if it is there, else in its label. */
const positionIn = ({ value, label = '' }: AutocompleteOption, text: string) => {
  const inValue = value.toLowerCase().indexOf(text);
  return inValue < 0 ? label.toLowerCase().indexOf(text) : inValue;
};

/** A phone's keyboard puts a blank after the word that it suggests. */
const soughtIn = (query: string) => query.trim().toLowerCase();

/** The ways to find the options that match a typed text. */
export const reducers = {
  none: (_query, options) => options,
  unorderedMatch: (query, options) =>
    options.filter((option) => textOf(option).toLowerCase().includes(soughtIn(query))),
  /** What has the text earlier comes first. */
  orderedMatch: (query, options) =>
    query
      ? options
          .filter(({ label }) => label)
          .map(({ value, label }) => ({ value, label, position: positionIn({ value, label }, soughtIn(query)) }))
          .filter(({ position }) => position >= 0)
          .sort((a, b) => a.position - b.position)
          .map(({ value, label }) => ({ value, label }))
      : options,
} satisfies Record<string, Reducer>;

export const AutocompleteDefaultReducer = 'orderedMatch';
