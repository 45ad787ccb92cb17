import type { ApolloClient } from '@apollo/client';

export type Session = { hasEnded: boolean };
const sessions = new WeakMap<ApolloClient, Session>();

/** The store is cleared when a session ends: what comes back later is nothing for the next customer. */
export const sessionOf = (client: ApolloClient): Session => {
  const current = sessions.get(client);
  if (current) return current;
  const session = { hasEnded: false };
  sessions.set(client, session);
  const stopWatching = client.onClearStore(async () => {
    session.hasEnded = true;
    sessions.delete(client);
    stopWatching();
  });
  return session;
};
