import { GraphQLError } from 'graphql';

/** A refusal as the service words it, with the code that the app reads. */
export const refusal = (code: string, message: string, extensions: Record<string, unknown> = {}) =>
  new GraphQLError(message, { extensions: { code, ...extensions } });

export const unauthenticated = () => refusal('UNAUTHENTICATED', 'Please log in again.');
