import { ApolloProvider } from '@apollo/client/react';
import { createContext, type PropsWithChildren } from 'react';
import { client, reloadHttpLinkUri } from './client';

const value = { reloadHttpLinkUri };

export const CorvaneApolloContext = createContext({ reloadHttpLinkUri: () => {} });

export function CorvaneApolloProvider({ children }: PropsWithChildren) {
  return (
    <CorvaneApolloContext.Provider value={value}>
      <ApolloProvider client={client}>{children}</ApolloProvider>
    </CorvaneApolloContext.Provider>
  );
}
