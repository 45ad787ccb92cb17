import type { View } from 'react-native';

export type Dialog = {
  /** Names a dialog after its title or else its opener. On phones a name for the layer would hide what lies in it. */
  takeName: (view: View) => void;
  /** Moves the focus (the keyboard's or the screen reader's) into a dialog; the result gives it back. */
  takeFocus: (view: View) => () => void;
  /** Android's back button, Escape in the browser. The result stops listening. */
  onCloseRequest: (listener: () => void) => () => void;
};
