import type { BaseCatalog } from '../flattenMessages';

/** Texts that screens look up by a path made at run time. */
export const englishBase: BaseCatalog = { app: { loading: 'Loading...' } };
