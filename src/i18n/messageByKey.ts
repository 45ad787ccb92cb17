import type { IntlShape } from 'react-intl';

/** The text under a key that is made at run time; a key without one shows itself. */
export const messageByKey = ({ messages }: IntlShape, key: string) => {
  const text = messages[key];
  return typeof text === 'string' ? text : key;
};
