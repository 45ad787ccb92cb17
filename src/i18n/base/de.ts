import type { BaseCatalog } from '../flattenMessages';

/** Laid over the English base: a path that is missing here shows its English text. */
export const germanBase: BaseCatalog = { app: { loading: 'Wird geladen …' } };
