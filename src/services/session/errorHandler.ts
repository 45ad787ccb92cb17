import { type ApolloLink, type ErrorLike } from '@apollo/client';
import { ServerError, ServerParseError } from '@apollo/client/errors';
import { ErrorLink } from '@apollo/client/link/error';
import type { GraphQLFormattedError } from 'graphql';
import { from, switchMap } from 'rxjs';
import { envText } from '@corvane/constants/environment';
import { errorReporting } from '@corvane/platform/errorReporting';
import { graphQLErrorsOf } from '@kit/GraphqlError/errors';
import { currentIntl } from '@/services/clientState/currentIntl';
import { onObsoleteAppError } from '@/services/graphql/obsoleteApp';
import { meaningOf } from '@/services/submit/meaningOf';
import { accounts, type AccountsClient } from './accounts';
import { unauthorizedEventEmitter } from './unauthorizedEventEmitter';

/** These answer for themselves: a wrong password or a refused refresh is no expired session. */
const WITHOUT_SESSION = ['authenticate', 'refreshTokens', 'logout'];

const SERVER_IN_TROUBLE = 'INTERNAL_SERVER_ERROR';
const TOO_MANY_REQUESTS = 429;

export const isUnauthorised = (error: ErrorLike) =>
  (ServerError.is(error) && error.statusCode === 401) ||
  graphQLErrorsOf(error).some(({ extensions }) => extensions?.code === 'UNAUTHENTICATED' || extensions?.status === 401);

/** Refused by the server, which trying again doesn't mend; a server in trouble refuses nothing. */
export const isRefused = (error: unknown) =>
  error instanceof Error &&
  (isUnauthorised(error) ||
    (meaningOf(error) !== 'lost' &&
      graphQLErrorsOf(error).some(
        ({ extensions }) => extensions?.code !== SERVER_IN_TROUBLE && extensions?.status !== TOO_MANY_REQUESTS,
      )));

let refreshing: Promise<void> | undefined;

/** One refresh serves all who wait for it: the server takes a refresh token only once. */
export const refreshOnce = (accountsClient: AccountsClient) =>
  (refreshing ??= accountsClient.refreshTokens().finally(() => {
    refreshing = undefined;
  }));

const endSession = async (accountsClient: AccountsClient) => {
  if (!unauthorizedEventEmitter.emit('Unauthorized')) await accountsClient.clearTokens();
};

/** The request was refused all the same, which its code still tells. */
const tellInstead = (error: ErrorLike, { message }: Error) => {
  for (const told of [error, ...graphQLErrorsOf(error)]) Object.assign(told, { message });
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
    if (sentWith && sentWith !== current) {
      // Another operation may have saved the session while this one was on its way, or somebody else has signed in.
      if (accountsClient.isContinued(sentWith.replace('Bearer ', ''))) return current;
      throw error;
    }
    try {
      await refreshOnce(accountsClient);
    } catch (failure) {
      const left = await authorization();
      if (!left || (isRefused(failure) && left === current)) await endSession(accountsClient);
      else if (left === current) tellInstead(error, failure as Error); // to log in again would mend nothing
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

/** What GraphQL and programs say of themselves: names of fields and variables, the system's codes, addresses. */
const OF_A_PROGRAM = [
  /"\$|non-nullable|cannot represent|Cannot (query|read|set)|^Expected (value|type)|^Syntax Error/,
  /\bE(CONN|HOST|NET|NOTFOUND|PIPE|TIMEDOUT|AI_)|\w(Error|Exception)\b|\bis not (a function|defined|iterable)|\bundefined\b|\bnull\b|\bJSON\b|[{}]/,
  /\d+\.\d+\.\d+\.\d+|^(Internal|Unexpected)( server)?( error)?\.?$/i,
];

/** What no customer can do anything about; a refusal has words of its own, whatever its code. */
const isInternal = ({ message, extensions }: GraphQLFormattedError) =>
  ['GRAPHQL_VALIDATION_FAILED', 'GRAPHQL_PARSE_FAILED'].includes(String(extensions?.code)) ||
  OF_A_PROGRAM.some((words) => words.test(message));

/** The server quotes what it was sent, which can be a password. */
const withoutSentValues = (message: string) => message.replace(/ got invalid value .*/s, ' got an invalid value');

/** Gives a failure words for customers. Reports keep its own as a breadcrumb. */
const reword = (error: ErrorLike) => {
  const { formatMessage } = currentIntl();
  const somethingWentWrong = formatMessage({ id: 'P/OH5i', defaultMessage: 'Whoops, something went wrong.' });
  for (const answered of graphQLErrorsOf(error)) {
    if (!isInternal(answered)) continue;
    const originalMessage = withoutSentValues(answered.message);
    errorReporting.addBreadcrumb({ message: originalMessage });
    // In place: the client makes an error of its own from the same answer. What it means is told by its own words.
    Object.assign(answered, {
      message: somethingWentWrong,
      extensions: { ...answered.extensions, originalMessage },
    });
  }
  if (graphQLErrorsOf(error).length) return;
  if (error.message === 'Network request failed') error.message = somethingWentWrong;
  // What stands between the app and the service answers in its own way: with a status of its own, or with a page.
  const isAnsweredByOthers = ServerError.is(error) || ServerParseError.is(error);
  if (isAnsweredByOthers || /JSON Parse error: Unexpected|Failed to fetch/.test(error.message)) {
    if (isAnsweredByOthers) errorReporting.addBreadcrumb({ message: `Answered with the status ${error.statusCode}` });
    error.message = formatMessage(
      {
        id: '98d4y6',
        defaultMessage: 'We can’t reach our servers right now. Please visit {address} for more information.',
      },
      { address: envText('REACT_APP_TAVO_URL') },
    );
  }
};

export const errorHandler = new ErrorLink((response) => {
  reword(response.error);
  void onObsoleteAppError(response.error);
  return onUnauthorisedError(response, accounts);
});
