import type { ErrorLike } from '@apollo/client';
import type { GetStrigaCardsQuery } from '@/graphql/generated/cards';
import { InvariantError } from '@/services/errorHandling/InvariantError';
import { useChange } from '@/services/submit/useChange';

export type StrigaCard = NonNullable<GetStrigaCardsQuery['getStrigaCards']>[number];

type FetchCards = () => Promise<{ data?: GetStrigaCardsQuery; error?: ErrorLike }>;

type CardChange<Input> = {
  fetchCards?: FetchCards;
  /** A card that the list doesn't hold any more comes as nothing. */
  isMade: (card: StrigaCard | undefined, input: Input) => boolean;
  /** Brings nothing when the answer doesn't say that the change was made. */
  send: (input: Input) => Promise<unknown>;
  /** A lost request that arrives late may not undo it. */
  isLasting?: boolean;
  failedMessage?: string;
};

/** Changes a card of the customer's list, which shows afterwards what has become of it. */
export const useCardChange = <Input extends { cardId: string }>({
  fetchCards,
  isMade,
  send,
  isLasting,
  failedMessage,
}: CardChange<Input>) =>
  useChange({
    looksFirst: true,
    fetch: async () => {
      const { data, error } = (await fetchCards?.()) ?? {};
      if (error) throw error;
      // No list is no proof that a card is gone from it.
      if (!data?.getStrigaCards) throw new InvariantError('The answer holds no list of cards.');
      return data.getStrigaCards;
    },
    isMade: (cards, input: Input) =>
      isMade(
        cards.find(({ cardId }) => cardId === input.cardId),
        input,
      ),
    send: async (input) => {
      const answer = await send(input);
      if (answer) await fetchCards?.();
      return answer;
    },
    subjectOf: isLasting ? ({ cardId }) => cardId : undefined,
    failedMessage,
  });
