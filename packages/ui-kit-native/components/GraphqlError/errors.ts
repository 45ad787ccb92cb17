import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';

/** One cause can fail several parts of an answer: its words are told once. */
CombinedGraphQLErrors.formatMessage = (errors, { defaultFormatMessage }) =>
  [...new Set(defaultFormatMessage(errors).split('\n'))].join('\n');

/** What the server itself answered; empty for a failure on the way to it. Nobody else looks inside an error. */
export const graphQLErrorsOf = (error: unknown): readonly GraphQLFormattedError[] =>
  CombinedGraphQLErrors.is(error) ? error.errors : [];

type CodeHolder = { extensions?: { code?: unknown } };

/** The code by which the app knows a refusal, such as "ACCOUNTS.EMAIL_NOT_VERIFIED". */
export function errorCode(error: unknown) {
  const first = graphQLErrorsOf(error)[0];
  const inner = (first as { errors?: CodeHolder[] } | undefined)?.errors ?? (first?.extensions?.errors as CodeHolder[]);
  const code = (inner?.[0] ?? (first as CodeHolder | undefined))?.extensions?.code;
  return typeof code === 'string' ? code : undefined;
}
