import type { AfterPress } from './types';

/** A press on a button leaves the field its focus. */
export const afterPress: AfterPress = (run) => run();
