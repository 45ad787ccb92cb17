import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { RequestCodes } from '@corvane/constants/requestCodes';
import { AuthenticateDocument } from '@/graphql/generated/user';
import { accountsPassword } from '@/services/session/accountsPassword';
import { getEdoc } from '@/services/session/checkSignature';
import { isRefused } from '@/services/session/errorHandler';

type Credentials = { email: string; password: string };

/**
 * Creates an account or changes its address. No address can have two accounts, so this may be sent again; but once an
 * answer was lost, only a sign-in with the new credentials tells whether it was done.
 */
export function useSendOnce() {
  const client = useApolloClient();
  const wasAnswerLost = useRef(false);

  const opensAccount = async ({ email, password }: Credentials) => {
    const params = {
      user: { email },
      password: accountsPassword.hashPassword(password),
      code: RequestCodes.AUTHENTICATE_TEMPORAL_UNVERIFIED_USER,
      edoc: getEdoc(),
    };
    const variables = { serviceName: 'password', params };
    const { data } = await client.mutate({ mutation: AuthenticateDocument, variables });
    return Boolean(data?.authenticate);
  };

  return async (send: () => Promise<unknown>, credentials: Credentials) => {
    try {
      await send();
    } catch (error) {
      wasAnswerLost.current ||= !isRefused(error);
      const isDone = wasAnswerLost.current && (await opensAccount(credentials).catch(() => false));
      if (!isDone) throw error;
    }
  };
}
