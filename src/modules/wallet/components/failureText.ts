import type { IntlShape } from 'react-intl';
import { NotConfirmedError } from '@/services/vaultKeys/confirmedPayment';

/** Why a payment from a vault failed, in the customer's language where the reason is the app's own. */
export const failureText = (error: unknown, { formatMessage }: IntlShape) => {
  if (error instanceof NotConfirmedError)
    return formatMessage({
      id: 'yJ+++f',
      defaultMessage: 'The transaction that was prepared isn’t the one that you confirmed. Nothing was sent.',
    });
  return error instanceof Error ? error.message : String(error);
};
