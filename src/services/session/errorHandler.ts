import { type ApolloLink, type ErrorLike } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { ErrorLink } from '@apollo/client/link/error';
import { from, switchMap } from 'rxjs';
import { envText } from '@corvane/constants/environment';
import { graphQLErrorsOf } from '@kit/GraphqlError/errors';
import { onObsoleteAppError } from '@/services/graphql/obsoleteApp';
import { accounts, type AccountsClient } from './accounts';
import { unauthorizedEventEmitter } from './unauthorizedEventEmitter';

/** These answer for themselves: a wrong password or a refused refresh is no expired session. */
const WITHOUT_SESSION = ['authenticate', 'refreshTokens', 'logout'];

const SERVER_IN_TROUBLE = 'INTERNAL_SERVER_ERROR';

const isUnauthorised = (error: ErrorLike) =>
  (ServerError.is(error) && error.statusCode === 401) ||
  graphQLErrorsOf(error).some(({ extensions }) => extensions?.code === 'UNAUTHENTICATED');

/** Refused by the server, which trying again doesn't mend; a server in trouble refuses nothing. */
export const isRefused = (error: unknown) =>
  error instanceof Error &&
  (isUnauthorised(error) || graphQLErrorsOf(error).some(({ extensions }) => extensions?.code !== SERVER_IN_TROUBLE));

let refreshing: Promise<void> | undefined;

/** One refresh serves all who wait for it: the server takes a refresh token only once. */
export const refreshOnce = (accountsClient: AccountsClient) =>
  (refreshing ??= accountsClient.refreshTokens().finally(() => {
    refreshing = undefined;
  }));

const endSession = async (accountsClient: AccountsClient) => {
  if (!unauthorizedEventEmitter.emit('Unauthorized')) await accountsClient.clearTokens();
};

/** Saves the session with new tokens and sends the operation once more, or ends the session. */
export function onUnauthorisedError(
  { error, operation, forward }: Pick<ErrorLink.ErrorHandlerOptions, 'error' | 'operation' | 'forward'>,
  accountsClient: AccountsClient,
) {
  if (WITHOUT_SESSION.includes(operation.operationName ?? '') || !isUnauthorised(error)) return undefined;
  const sentWith = (operation.getContext().headers as Record<string, string> | undefined)?.Authorization;

  const authorization = async () => {
    const tokens = await accountsClient.getTokens();
    return tokens && `Bearer ${tokens.accessToken}`;
  };
  const saveSession = async () => {
    const current = await authorization();
    if (!current) throw error;
    // Another operation may have saved the session while this one was on its way.
    if (sentWith && sentWith !== current) return current;
    try {
      await refreshOnce(accountsClient);
    } catch (failure) {
      const left = await authorization();
      if (!left || (isRefused(failure) && left === current)) await endSession(accountsClient);
      throw error;
    }
    return authorization();
  };

  return from(saveSession()).pipe(
    switchMap((Authorization) => {
      operation.setContext(({ headers }) => ({ headers: { ...headers, Authorization } }));
      return forward(operation);
    }),
  ) as ReturnType<ApolloLink.ForwardFunction>;
}

const rewriteNetworkError = (error: ErrorLike) => {
  if (graphQLErrorsOf(error).length) return;
  if (error.message === 'Network request failed') error.message = 'Whoops, something went wrong.';
  if (/JSON Parse error: Unexpected|Failed to fetch/.test(error.message)) {
    error.message = `We can’t reach our servers right now. Please visit ${envText('REACT_APP_TAVO_URL')} for more information.`;
  }
};

export const errorHandler = new ErrorLink((response) => {
  rewriteNetworkError(response.error);
  void onObsoleteAppError(response.error);
  return onUnauthorisedError(response, accounts);
});
