import { useApolloClient } from '@apollo/client/react';
import { useContext } from 'react';
import type { ApolloClient } from '@apollo/client';
import type { Currency } from '@corvane/constants/api';
import type { ConfirmOtpTransfer } from '@/graphql/generated/inputs';
import { StrigaOnboardingContext } from '@/services/bankingPartner/StrigaOnboardingContext';
import { smallestAmount } from '@/services/submit/smallestAmount';
import { useNewEntries } from '@/services/submit/useNewEntries';
import { LostAnswer, useSubmit } from '@/services/submit/useSubmit';

type Challenge = {
  challengeId: string;
  /** What leaves the account, in the smallest unit. */
  amount: string;
};
type Confirmation = Challenge & { code: string; knownIds: string[] };

type WithdrawalConfirmation = {
  currency: Currency;
  confirm: (client: ApolloClient, input: ConfirmOtpTransfer) => Promise<boolean | null | undefined>;
  /** `isTold`: the customer was elsewhere, and has been told by `madeMessage`. */
  onMade: (made: true, isTold: boolean) => void;
  madeMessage: string;
};

/** The second step of a withdrawal, which moves the money: sends the code that came by SMS. */
export function useWithdrawalConfirmation({ currency, confirm, onMade, madeMessage }: WithdrawalConfirmation) {
  const { assetRefetchState, setAssetRefetchState } = useContext(StrigaOnboardingContext);
  const client = useApolloClient();
  const { knownIds, findNew } = useNewEntries();
  const submission = useSubmit<Confirmation, true>({
    madeMessage,
    onMade: (made, isTold) => {
      setAssetRefetchState({ ...assetRefetchState, home: true, cards: true });
      onMade(made, isTold);
    },
    send: async ({ challengeId, code }) => {
      if (!(await confirm(client, { challengeId, code }))) throw new LostAnswer('The answer confirms nothing.');
      return true;
    },
    find: async (sent) => {
      const withdrawal = await findNew(
        sent.knownIds,
        ({ meta, primaryAmount }) =>
          meta?.type === 'WITHDRAWAL' &&
          primaryAmount?.currency === currency &&
          smallestAmount(primaryAmount) === sent.amount,
      );
      return withdrawal && true;
    },
  });
  return {
    submission,
    submitCode: (challenge: Challenge, typedCode: string) =>
      submission.submit(async () => ({
        ...challenge,
        code: typedCode.replaceAll('-', ''),
        knownIds: await knownIds(),
      })),
  };
}
