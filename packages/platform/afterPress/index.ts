import type { AfterPress } from './types';

export const afterPress: AfterPress = (run) => {
  if (globalThis.document?.querySelector(':active')) setTimeout(() => afterPress(run), 50);
  else run();
};
