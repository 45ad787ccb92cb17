import { useApolloClient } from '@apollo/client/react';
import { useContext, useRef } from 'react';
import type { ApolloClient } from '@apollo/client';
import type { Currency } from '@corvane/constants/api';
import type { ConfirmOtpTransfer } from '@/graphql/generated/inputs';
import { StrigaOnboardingContext } from '@/services/bankingPartner/StrigaOnboardingContext';
import { smallestAmount } from '@/services/submit/smallestAmount';
import { type KnownEntries, useNewEntries } from '@/services/submit/useNewEntries';
import { LostAnswer, useSubmit } from '@/services/submit/useSubmit';

type Challenge = {
  challengeId: string;
  /** What the partner may book, in the smallest unit: over Lightning with its fee or without it. */
  amounts: string[];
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
  const isKnownToBeSent = useRef(false);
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
      if (isKnownToBeSent.current) return true;
      const withdrawal = await findNew(
        known,
        ({ meta, primaryAmount }) =>
          meta?.type === 'WITHDRAWAL' &&
          primaryAmount?.currency === currency &&
          sent.amounts.includes(smallestAmount(primaryAmount) ?? ''),
      );
      return withdrawal && true;
    },
  });
  return {
    submission,
    /** News of the payment itself are as good as the answer to its code, which may have been lost. */
    confirmByNews: () => {
      isKnownToBeSent.current = true;
      submission.tryAgain(); // finds it now
    },
    submitCode: (challenge: Challenge, typedCode: string) =>
      submission.submit(() => ({ ...challenge, code: typedCode.replaceAll('-', '') })),
  };
}
