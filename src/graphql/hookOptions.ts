import { useMemo } from 'react';

/** A copy of the caller's options, kept for as long as the caller passes the same record. */
export const useHookOptions = <Options>(options: Options | undefined) =>
  useMemo(() => ({ ...options }) as Options, [options]);

/** Shows at once what is known, and asks for the current state. */
export const cachedThenFresh = { fetchPolicy: 'cache-and-network' } as const;
