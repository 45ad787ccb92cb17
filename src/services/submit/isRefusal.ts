import { graphQLErrorsOf } from '@kit/GraphqlError/errors';

/** The banking partner's codes for what went wrong on the way: the change may have been made all the same. */
const ON_THE_WAY = new Set(
  '00000 00013 30014 30099 31006 31012 31025 31026 31027 31029 31030 31031 31032 31047'.split(' '),
);

type Extensions = { code?: unknown; errorDetails?: { code?: unknown }[] };

/**
 * Whether the server has clearly refused a change, so that nothing of it was made: it names a reason, by a code or in
 * the partner's details. Everything else, a gateway's own words among it, is a lost answer.
 */
export const isRefusal = (error: unknown) =>
  graphQLErrorsOf(error).some(({ extensions }) => {
    const { code, errorDetails = [] } = (extensions ?? {}) as Extensions;
    const codes = [code, ...errorDetails.map((detail) => detail.code)].map((known) => String(known ?? ''));
    const hasReason = errorDetails.length > 0 || (Boolean(code) && code !== 'INTERNAL_SERVER_ERROR');
    return hasReason && !codes.some((known) => ON_THE_WAY.has(known.slice(-5)));
  });
