import type { View } from 'react-native';

export type Dialog = {
  /** Moves the focus (the keyboard's or the screen reader's) into a dialog; the result gives it back. */
  takeFocus: (view: View) => () => void;
  /** Android's back button, Escape in the browser. The result stops listening. */
  onCloseRequest: (listener: () => void) => () => void;
};
