import { useApolloClient } from '@apollo/client/react';
import { useContext } from 'react';
import type { ApolloClient } from '@apollo/client';
import type { Currency } from '@corvane/constants/api';
import type { ConfirmOtpTransfer } from '@/graphql/generated/inputs';
import { StrigaOnboardingContext } from '@/services/bankingPartner/StrigaOnboardingContext';
import { smallestAmount } from '@/services/submit/smallestAmount';
import { type KnownEntries, useNewEntries } from '@/services/submit/useNewEntries';
import { LostAnswer, useSubmit } from '@/services/submit/useSubmit';

type Challenge = {
  challengeId: string;
  /** What leaves the account, in the smallest unit. */
  amount: string;
};
type Confirmation = Challenge & { code: string };

type WithdrawalConfirmation = {
  currency: Currency;
  /** Another code can be sent for the same challenge. */
  challengeId?: string;
  confirm: (client: ApolloClient, input: ConfirmOtpTransfer) => Promise<boolean | null | undefined>;
  /** `isTold`: the customer was elsewhere, and has been told by `madeMessage`. */
  onMade: (made: true, isTold: boolean) => void;
  madeMessage: string;
};

/** The second step of a withdrawal, which moves the money: sends the code that came by SMS. */
export function useWithdrawalConfirmation(withdrawal: WithdrawalConfirmation) {
  const { currency, challengeId: subject, confirm, onMade, madeMessage } = withdrawal;
  const { assetRefetchState, setAssetRefetchState } = useContext(StrigaOnboardingContext);
  const client = useApolloClient();
  const { know, findNew } = useNewEntries();
  const submission = useSubmit<Confirmation, true, KnownEntries>({
    kind: `withdrawal ${currency}`,
    servesOnce: true,
    subject,
    paidFrom: currency,
    know,
    madeMessage,
    onMade: (made, isTold) => {
      setAssetRefetchState({ ...assetRefetchState, home: true, cards: true });
      onMade(made, isTold);
    },
    send: async ({ challengeId, code }) => {
      if (!(await confirm(client, { challengeId, code }))) throw new LostAnswer('The answer confirms nothing.');
      return true;
    },
    find: async (sent, known) => {
      const withdrawal = await findNew(
        known,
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
      submission.submit(() => ({ ...challenge, code: typedCode.replaceAll('-', '') })),
  };
}
