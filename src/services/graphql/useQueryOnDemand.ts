import type { ErrorLike, TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useCallback, useMemo, useState } from 'react';

type Result<Data> = { data?: Data; error?: ErrorLike };

/** A run that shared the answer of an earlier one could bring what was before a change. */
const options = {
  fetchPolicy: 'cache-only',
  refetchWritePolicy: 'merge', // what an answer lacks may be known
  // Nobody knows what a customer or a card may do without its status.
  context: { queryDeduplication: false, needs: ['status', 'currentTierInfo'] },
} as const;

/** A query that many screens run and read together; each run asks the server, several at once if need be, and never rejects. */
export function useQueryOnDemand<Data>(query: TypedDocumentNode<Data, Record<string, never>>) {
  const { data, error, refetch } = useQuery(query, options);
  const [running, setRunning] = useState(0);

  const fetch = useCallback(async (): Promise<Result<Data>> => {
    setRunning((runs) => runs + 1);
    const result = await refetch().catch((failure: ErrorLike): Result<Data> => ({ error: failure }));
    setRunning((runs) => runs - 1);
    return result as Result<Data>;
  }, [refetch]);

  const loading = running > 0 && !data;
  const state = useMemo(() => ({ data: data as Data | undefined, loading, error }), [data, loading, error]);
  return [fetch, state] as const;
}
