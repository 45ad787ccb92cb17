import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import {
  type DashboardCryptoTransactionFragment,
  PortfolioActivityCombinedDocument,
} from '@/graphql/generated/portfolio';
import { serverNow } from '@/services/graphql/serverClock';
import { reachServer } from './requests';

/** More than a customer books in the minutes between a press and the look for what it did. */
const LATEST = 20;

/** What was booked before a press: the entries themselves or, where their list can't be had, all until that time. */
export type KnownEntries = { ids: string[] } | { until: number };

const isNew = ({ id, transactionTime }: DashboardCryptoTransactionFragment, known: KnownEntries) =>
  'ids' in known ? !known.ids.includes(id) : Date.parse(transactionTime ?? '') >= known.until;

/** Tells what has been booked since a press, for `know` and `find` of `useSubmit`. */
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
      know: async (): Promise<KnownEntries> => {
        try {
          return { ids: (await latest()).map(({ id }) => id) };
        } catch {
          await reachServer(client); // without a connection nothing is sent
          return { until: serverNow() };
        }
      },
      findNew: async (known: KnownEntries, isWanted: (entry: DashboardCryptoTransactionFragment) => boolean) =>
        (await latest()).find((entry) => isNew(entry, known) && isWanted(entry)),
    };
  }, [client]);
}
