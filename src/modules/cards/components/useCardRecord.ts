import { type GetStrigaCardQuery, useGetStrigaCardQuery } from '@/graphql/generated/cards';
import { InvariantError } from '@/services/errorHandling/InvariantError';
import { useChange } from '@/services/submit/useChange';

type Card = GetStrigaCardQuery['getStrigaCard'];

type CardRecord<Record> = {
  cardId: string;
  read: (card: Card) => Record | undefined;
  /** Takes the whole record, and brings nothing when the answer doesn't hold the card. */
  send: (record: Record) => Promise<unknown>;
};

/**
 * A record of one card, its limits say, of which the server takes only the whole. So each change is put into what the
 * server holds by then: another phone may have changed the rest.
 */
export function useCardRecord<Record extends object>({ cardId, read, send }: CardRecord<Record>) {
  const query = useGetStrigaCardQuery({ variables: { cardId }, fetchPolicy: 'cache-and-network' });
  const { data, error, loading, refetch } = query;
  const { change, isChanging } = useChange({
    looksFirst: true,
    fetch: async () => read((await refetch()).data?.getStrigaCard),
    isMade: (record, changes: Partial<Record>) =>
      Boolean(record) && (Object.keys(changes) as (keyof Record)[]).every((name) => record?.[name] === changes[name]),
    send: async (changes, record) => {
      if (!record) throw new InvariantError('The card is gone.');
      const answer = await send({ ...record, ...changes });
      if (answer) await refetch().catch(() => {});
      return answer;
    },
  });
  return { record: read(data?.getStrigaCard), error, loading, refetch, change, isChanging };
}
