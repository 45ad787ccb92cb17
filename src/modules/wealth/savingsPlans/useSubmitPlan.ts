import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { SAVINGS_PLANS_QUERY } from '@/services/clientState/savingsPlans';
import { useSubmit } from '@/services/submit/useSubmit';
import type { SavingsPlan } from '../routes';

type Change<Request> = Parameters<typeof useSubmit<Request, true, string[]>>[0];

type PlanChange<Request> = {
  /** Gets the customer's plans as they are just before, unless it deletes one. */
  send: (request: Request, plans: readonly SavingsPlan[]) => Promise<unknown>;
  /** Tells from the customer's plans whether the request has reached the server; `knownIds` are those from before. */
  isMade: (plans: readonly SavingsPlan[], request: Request, knownIds: string[]) => boolean;
} & Pick<Change<Request>, 'kind' | 'servesOnce' | 'onMade' | 'madeMessage' | 'failedMessage'>;

/** Makes, changes or deletes a savings plan. The dashboard shows what the server has, whatever came of it. */
export function useSubmitPlan<Request>({ send, isMade, ...change }: PlanChange<Request>) {
  const client = useApolloClient();
  const latest = useRef<readonly SavingsPlan[]>([]);
  const fetchPlans = async () => {
    const { data } = await client.query({ query: SAVINGS_PLANS_QUERY, fetchPolicy: 'network-only' });
    latest.current = data?.savingsPlans ?? [];
    return latest.current;
  };
  return useSubmit<Request, true, string[]>({
    ...change,
    know: async () => (change.servesOnce ? [] : (await fetchPlans()).map(({ id }) => id)),
    send: async (request) => {
      try {
        await send(request, latest.current);
        return true;
      } finally {
        fetchPlans().catch(() => {}); // the dashboard asks again when it comes to the front
      }
    },
    find: async (request, knownIds) => isMade(await fetchPlans(), request, knownIds) || undefined,
  });
}
