import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import {
  type DashboardCryptoTransactionFragment,
  PortfolioActivityCombinedDocument,
} from '@/graphql/generated/portfolio';

/** More than a customer books in the seconds between a press and the look for what it did. */
const LATEST = 20;

/**
 * Tells what has been booked since a press, for the `find` of `useSubmit`: `knownIds` before the request leaves, in
 * `build`, and `findNew` after its answer was lost.
 */
export function useNewEntries() {
  const client = useApolloClient();
  return useMemo(() => {
    const latest = async () => {
      const { data } = await client.query({
        query: PortfolioActivityCombinedDocument,
        variables: { offset: 0, limit: LATEST },
        fetchPolicy: 'no-cache',
      });
      const entries = data?.portfolioActivity?.combinedTransactions;
      if (!entries) throw new Error('The activity is not known.');
      return entries;
    };
    return {
      knownIds: async () => (await latest()).map(({ id }) => id),
      findNew: async (knownIds: string[], isWanted: (entry: DashboardCryptoTransactionFragment) => boolean) =>
        (await latest()).find((entry) => !knownIds.includes(entry.id) && isWanted(entry)),
    };
  }, [client]);
}
