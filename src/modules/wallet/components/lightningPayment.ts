import { TransactionStatus } from '@corvane/constants/transactionStatus';
import { parseLightningInvoice } from '@corvane/utils/parseLightningInvoice';
import type { OnLightningTransactionUpdatedSubscription } from '@/graphql/generated/transfers';

export type LightningUpdate = NonNullable<OnLightningTransactionUpdatedSubscription['onLightningTransactionUpdated']>;

/** Whether news are about an invoice. Those of a payment between two of the partner's accounts can name none. */
export function isAboutInvoice(update: LightningUpdate, invoice: string) {
  if (update.paymentHash) return update.paymentHash === parseLightningInvoice(invoice)?.paymentHash;
  return update.lnInvoice ? update.lnInvoice === invoice : Boolean(update.isLightningIntra);
}

const outcomes: Record<string, 'complete' | 'failed' | undefined> = {
  [TransactionStatus.COMPLETE]: 'complete',
  [TransactionStatus.FAILED]: 'failed',
  [TransactionStatus.CANCEL]: 'failed',
  [TransactionStatus.CANCELED]: 'failed',
};

/** What became of a payment; nothing while it is under way. */
export const outcomeOf = ({ status }: LightningUpdate) => outcomes[status ?? ''];
