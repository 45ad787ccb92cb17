import type { ApolloClient, DocumentNode } from '@apollo/client';
import { GetStrigaCardsDocument } from '@/graphql/generated/cards';

const isLocal = ({ definitions }: DocumentNode) =>
  definitions.some(
    (definition) =>
      definition.kind === 'OperationDefinition' &&
      definition.selectionSet.selections.some(({ directives }) =>
        directives?.some(({ name }) => name.value === 'client'),
      ),
  );

/**
 * Asks the server anew for all that screens show. The phone's own records are left out: fetched anew, they would take
 * back what was written meanwhile, such as a message to the customer.
 */
export function refreshScreens(client: ApolloClient) {
  client.refetchQueries({ include: 'active', onQueryUpdated: ({ query }) => !isLocal(query) });
  // No screen has a query of its own for the cards: once asked for, they are read from the cache.
  const cards = { query: GetStrigaCardsDocument };
  if (client.readQuery(cards)) client.query({ ...cards, fetchPolicy: 'network-only' }).catch(() => {});
}
