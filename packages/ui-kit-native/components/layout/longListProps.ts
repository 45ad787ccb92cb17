/**
 * For a `FlatList` of many rows: few at a time and often, so that no frame waits for them.
 * The list asks for every row again each time, so a row is a `memo` of plain values.
 */
export const longListProps = { windowSize: 11, maxToRenderPerBatch: 3, updateCellsBatchingPeriod: 16 };
