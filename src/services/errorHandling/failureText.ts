import { defineMessages, type IntlShape, type MessageDescriptor } from 'react-intl';
import { KEYCHAIN_ERRORS } from '@/services/keychain/KeychainService';
import { NotConfirmedError } from '@/services/vaultKeys/confirmedPayment';

const messages = defineMessages({
  notConfirmed: {
    id: 'yJ+++f',
    defaultMessage: 'The transaction that was prepared isn’t the one that you confirmed. Nothing was sent.',
  },
  cancelled: { id: 'Vw6saP', defaultMessage: 'Please confirm your biometrics.' },
  secretNotFound: { id: 'XNPvRK', defaultMessage: "The wallet's secret was not found." },
});
const keychainMessages: Readonly<Record<string, MessageDescriptor | undefined>> = {
  [KEYCHAIN_ERRORS.AUTHENTICATION_CANCELLED]: messages.cancelled,
  [KEYCHAIN_ERRORS.WALLET_SECRET_NOT_FOUND]: messages.secretNotFound,
};

/** Why something failed, in the customer's language where the reason is the phone's or the app's own. */
export const failureText = (error: unknown, { formatMessage }: IntlShape) => {
  const text = error instanceof Error ? error.message : String(error);
  const message: MessageDescriptor | undefined =
    error instanceof NotConfirmedError ? messages.notConfirmed : keychainMessages[text];
  return message ? formatMessage(message) : text;
};
