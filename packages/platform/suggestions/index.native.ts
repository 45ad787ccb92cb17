import type { Suggestions } from './types';

/** The system itself leads a keyboard's focus through the screen. */
export const suggestions: Suggestions = { followKeys: () => () => {} };
