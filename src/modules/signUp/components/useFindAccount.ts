import { useApolloClient } from '@apollo/client/react';
import { RequestCodes } from '@corvane/constants/requestCodes';
import { AuthenticateDocument, GetAuthenticatedUserDocument } from '@/graphql/generated/user';
import { accountsPassword } from '@/services/session/accountsPassword';
import { getEdoc } from '@/services/session/checkSignature';

type Credentials = { email: string; password: string };

/**
 * Finds the account that an address and a password open, if there is one and the server tells. It settles what became of
 * a change after a failure: an answer can get lost, and a phone that repeats the request by itself then hears that the
 * address is taken.
 */
export function useFindAccount() {
  const client = useApolloClient();
  return async ({ email, password }: Credentials) => {
    const params = {
      user: { email },
      password: accountsPassword.hashPassword(password),
      code: RequestCodes.AUTHENTICATE_TEMPORAL_UNVERIFIED_USER,
      edoc: getEdoc(),
    };
    try {
      const { data } = await client.mutate({
        mutation: AuthenticateDocument,
        variables: { serviceName: 'password', params },
        context: { headers: { Authorization: undefined } },
      });
      const session = data?.authenticate;
      if (session?.__typename !== 'LoginResult' || !session.tokens) return undefined;
      const answer = await client.query({
        query: GetAuthenticatedUserDocument,
        fetchPolicy: 'no-cache',
        context: { headers: { Authorization: `Bearer ${session.tokens.accessToken}` } },
      });
      return answer.data?.user;
    } catch {
      return undefined;
    }
  };
}
