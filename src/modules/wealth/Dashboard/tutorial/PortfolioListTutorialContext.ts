import { createContext, type RefObject } from 'react';
import type { View } from 'react-native';

export type TutorialItem = {
  viewRef: RefObject<View | null>;
  /** Resolves when the row is back, with whether it got to move all the way. */
  animate: () => Promise<boolean>;
};

/** How a row joins its list's tutorial; outside of one it never moves. */
export const PortfolioListTutorialContext = createContext({
  addTutorialItem:
    (_item: TutorialItem): (() => void) =>
    () => {},
});
