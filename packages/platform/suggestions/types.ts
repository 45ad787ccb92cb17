import type { View } from 'react-native';

export type Suggestions = {
  /** While a field is typed in, the arrow keys go through the buttons of its list, and Enter presses one. The result ends it. */
  followKeys: (list: View) => () => void;
};
