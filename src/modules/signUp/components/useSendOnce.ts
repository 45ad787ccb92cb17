import { useApolloClient } from '@apollo/client/react';
import { RequestCodes } from '@corvane/constants/requestCodes';
import { AuthenticateDocument, IsEmailVerifiedDocument } from '@/graphql/generated/user';
import { accountsPassword } from '@/services/session/accountsPassword';
import { getEdoc } from '@/services/session/checkSignature';

type Credentials = { email: string; password: string };

/**
 * Creates an account or changes its address. No address can have two accounts, so this may be sent again. After a
 * failure only a sign-in with the new credentials tells whether it was done: an answer can get lost, and a phone that
 * repeats the request by itself then hears that the address is taken. An address that is verified already belongs to an
 * older account: nothing was done then.
 */
export function useSendOnce() {
  const client = useApolloClient();

  const opensNewAccount = async ({ email, password }: Credentials) => {
    const params = {
      user: { email },
      password: accountsPassword.hashPassword(password),
      code: RequestCodes.AUTHENTICATE_TEMPORAL_UNVERIFIED_USER,
      edoc: getEdoc(),
    };
    const variables = { serviceName: 'password', params };
    const { data } = await client.mutate({ mutation: AuthenticateDocument, variables });
    if (!data?.authenticate) return false;
    const answer = await client.query({
      query: IsEmailVerifiedDocument,
      variables: { email },
      fetchPolicy: 'network-only',
    });
    return answer.data?.isEmailVerified === false;
  };

  return async (send: () => Promise<unknown>, credentials: Credentials) => {
    try {
      await send();
    } catch (error) {
      const isDone = await opensNewAccount(credentials).catch(() => false);
      if (!isDone) throw error;
    }
  };
}
