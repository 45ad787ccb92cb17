import type { ErrorLike, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useMemo, useState, useSyncExternalStore } from 'react';

type Result<Data> = { data?: Data; error?: ErrorLike };

/**
 * A query that many screens run and read together; each run asks the server. Unlike the client's own lazy query it lets
 * several runs be under way at once, never rejects, and has no data left when the cache was emptied.
 */
export function useQueryOnDemand<Data>(query: TypedDocumentNode<Data, Record<string, never>>) {
  const client = useApolloClient();
  const watch = useCallback(
    (onChange: () => void) => client.cache.watch({ query, optimistic: true, callback: onChange }),
    [client, query],
  );
  const data = useSyncExternalStore(watch, () => client.readQuery({ query }, true)) ?? undefined;
  const [{ running, called, error }, setState] = useState<{ running: number; called: boolean; error?: ErrorLike }>({
    running: 0,
    called: false,
  });

  const fetch = useCallback(async (): Promise<Result<Data>> => {
    setState((state) => ({ ...state, running: state.running + 1, called: true }));
    const result = await client
      // A run that shared the answer of an earlier one could bring what was before a change.
      .query({ query, fetchPolicy: 'network-only', context: { queryDeduplication: false } })
      .catch((failure: ErrorLike): Result<Data> => ({ error: failure }));
    setState((state) => ({ ...state, running: state.running - 1, error: result.error }));
    return result;
  }, [client, query]);

  const loading = running > 0 && !data;
  const state = useMemo(() => ({ data, loading, error, called }), [data, loading, error, called]);
  return [fetch, state] as const;
}
