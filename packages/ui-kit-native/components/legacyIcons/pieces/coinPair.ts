/** A coin at the lower left and the rim of another behind it, in 48 by 48 units. */
export const coinPair = 'M3 30.5a14.5 14.5 0 1 0 29 0a14.5 14.5 0 1 0 -29 0M16.1 16A14.5 14.5 0 1 1 32 31.9';
