/** For mutations that carry keys: the cache would remember their result under their variables, for the whole session. */
export const leavesNoTrace = { fetchPolicy: 'no-cache' } as const;
