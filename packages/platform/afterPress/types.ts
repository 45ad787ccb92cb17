/** Runs what may move the page: in the browser a press counts only if it ends where it began, on the same button. */
export type AfterPress = (run: () => void) => void;
