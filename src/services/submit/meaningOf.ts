import { ServerError } from '@apollo/client/errors';
import { graphQLErrorsOf } from '@kit/GraphqlError/errors';

/**
 * What an error says of the change that was asked for.
 * "refused": nothing of it was made, and the service says why.
 * "failed": the service is done with the request, but may have made the change.
 * "lost": nobody has answered for it. It may still be made, until two minutes later.
 */
export type Meaning = 'refused' | 'failed' | 'lost';

/** Thrown for a change that never left the phone. */
export class NotSentError extends Error {
  name = 'NotSentError';
}

/** The banking partner's codes for trouble on the way, with their texts, which can come without the code. */
const PARTNER_TROUBLE: Readonly<Record<string, string | undefined>> = {
  '00000': 'Default Error Code',
  '00013': 'Internal service error',
  '30014': 'Third party API failure',
  '30099': 'Domain Error',
  '31006': 'LN withdrawal in progress',
  '31012': 'Error occurred while creating the card.',
  '31025': 'There was an error while initiating the LN transaction.',
  '31026': 'An error occurred while initiating the SEPA transaction.',
  '31027': 'Error encountered during instant swap process.',
  '31029': 'Error encountered while sending multi-currency transaction.',
  '31030': 'An error occurred while initiating inter-intra transaction.',
  '31031': 'Error encountered during processing external service provider.',
  '31032': 'An error occurred while initiating on-chain transaction.',
  '31047': 'Error accessing the requested resource.',
};
const partnerTexts = new Set(Object.values(PARTNER_TROUBLE));

const TROUBLE = /time[d ]?[ _-]?out|\bE(CONN|PIPE|HOST|NET|AI_|NOTFOUND)|hang up|gateway|unavailable/i;

const isRefusingStatus = (status: unknown) => Number(status) >= 400 && Number(status) < 500 && status !== 408;

/** What an answer says under these names, at any depth: the service and its partner have several places for it. */
export const textsUnder = (names: string[], value: unknown): string[] =>
  value && typeof value === 'object'
    ? Object.entries(value).flatMap(([name, inner]) =>
        names.includes(name) && typeof inner !== 'object' ? [String(inner ?? '')] : textsUnder(names, inner),
      )
    : [];

const hasContent = (value: unknown) =>
  Object.values(value ?? {}).some((inner) => inner !== null && inner !== undefined);

/** The one place that tells from an error what was made. An answer without an error means that everything was. */
export function meaningOf(error: unknown): Meaning {
  if (error instanceof NotSentError) return 'refused';
  if (ServerError.is(error)) return isRefusingStatus(error.statusCode) ? 'refused' : 'lost';
  const answered = graphQLErrorsOf(error);
  const codes = textsUnder(['code'], answered);
  const texts = textsUnder(['message', 'msg', 'originalMessage'], answered);

  const isFinished =
    hasContent((error as { data?: unknown } | undefined)?.data) || answered.some(({ path = [] }) => path.length > 1);
  const isOnTheWay =
    [...codes, ...texts].some((text) => TROUBLE.test(text)) ||
    codes.some((code) => code.slice(-5) in PARTNER_TROUBLE) ||
    texts.some((text) => partnerTexts.has(text));
  if (!answered.length || isFinished || isOnTheWay) return 'lost';

  const hasReason =
    codes.some((code) => code && code !== 'INTERNAL_SERVER_ERROR') ||
    answered.some(({ extensions }) => hasContent(extensions?.errorDetails) || isRefusingStatus(extensions?.status));
  return hasReason ? 'refused' : 'failed';
}

export const isRefusal = (error: unknown) => meaningOf(error) === 'refused';
