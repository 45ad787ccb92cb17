import { currentIntl } from '@/services/clientState/currentIntl';
import { NotSentError } from './meaningOf';

/** Milliseconds after which nobody waits any more for a change that tokens, a list or a sleeping phone have held up. */
const LONGEST_DELAY = 30_000;

/** Lets nothing leave that was asked for too long ago: at another price, say. */
export const demandInTime = (askedAt: number) => {
  if (Date.now() - askedAt <= LONGEST_DELAY) return;
  throw new NotSentError(
    currentIntl().formatMessage({ id: 'v/F51A', defaultMessage: 'Your request wasn’t sent. Please try again.' }),
  );
};
