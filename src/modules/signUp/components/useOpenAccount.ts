import { useApolloClient } from '@apollo/client/react';
import { RequestCodes } from '@corvane/constants/requestCodes';
import { AuthenticateDocument, GetAuthenticatedUserDocument } from '@/graphql/generated/user';
import { accountsPassword } from '@/services/session/accountsPassword';
import { getEdoc } from '@/services/session/checkSignature';

type Credentials = { email: string; password: string };

/**
 * Opens the account of an address and a password, verified or not, for what comes before a sign-in. The phone keeps
 * nothing of that session: requests with its `context` are this account's, whoever's tokens lie on the phone. Brings
 * nothing where a second step would follow.
 */
export function useOpenAccount() {
  const client = useApolloClient();
  return async ({ email, password }: Credentials) => {
    const params = {
      user: { email },
      password: accountsPassword.hashPassword(password),
      code: RequestCodes.AUTHENTICATE_TEMPORAL_UNVERIFIED_USER,
      edoc: getEdoc(),
    };
    const { data } = await client.mutate({
      mutation: AuthenticateDocument,
      variables: { serviceName: 'password', params },
      context: { headers: { Authorization: undefined } },
    });
    const session = data?.authenticate;
    if (session?.__typename !== 'LoginResult' || !session.tokens) return undefined;
    const context = { headers: { Authorization: `Bearer ${session.tokens.accessToken}` } };
    const answer = await client.query({ query: GetAuthenticatedUserDocument, fetchPolicy: 'no-cache', context });
    return answer.data && { user: answer.data.user, context };
  };
}
