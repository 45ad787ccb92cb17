import { useApolloClient } from '@apollo/client/react';
import { SAVINGS_PLANS_QUERY } from '@/services/clientState/savingsPlans';
import { LostAnswer, useSubmit } from '@/services/submit/useSubmit';
import type { SavingsPlan } from '../routes';

type PlanChange<Request> = {
  /** Brings the plan that was made, changed or deleted. */
  send: (request: Request) => Promise<object | null | undefined>;
  /** Tells from the customer's plans whether the request has reached the server. */
  isMade: (plans: readonly SavingsPlan[], request: Request) => boolean;
} & Pick<Parameters<typeof useSubmit<Request, true>>[0], 'onMade' | 'madeMessage' | 'failedMessage'>;

/** Makes, changes or deletes a savings plan. The dashboard shows what the server has, whatever came of it. */
export function useSubmitPlan<Request>({ send, isMade, ...change }: PlanChange<Request>) {
  const client = useApolloClient();
  const fetchPlans = async () => {
    const { data } = await client.query({ query: SAVINGS_PLANS_QUERY, fetchPolicy: 'network-only' });
    if (!data?.savingsPlans) throw new Error('The savings plans are not known.');
    return data.savingsPlans;
  };
  const submission = useSubmit<Request, true>({
    ...change,
    send: async (request) => {
      try {
        if (!(await send(request))) throw new LostAnswer('No plan');
        return true;
      } finally {
        fetchPlans().catch(() => {}); // the dashboard asks again when it comes to the front
      }
    },
    find: async (request) => isMade(await fetchPlans(), request) || undefined,
  });
  return { submission, fetchPlans };
}
