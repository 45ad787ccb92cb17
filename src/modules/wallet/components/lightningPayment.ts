import type { ApolloClient } from '@apollo/client';
import { TransactionStatus } from '@corvane/constants/transactionStatus';
import { parseLightningInvoice } from '@corvane/utils/parseLightningInvoice';
import { GetSpecificStrigaTransactionDocument } from '@/graphql/generated/transactions';
import type { OnLightningTransactionUpdatedSubscription } from '@/graphql/generated/transfers';
import { LIGHTNING_DOMAIN } from '@/components/activity/transactionKind';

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

/** What the news may have missed. Until there is a payment the answer is an error, and the status nothing. */
export async function fetchStatus(client: ApolloClient, itemId: string) {
  const transaction = { domain: LIGHTNING_DOMAIN, itemId };
  const answer = await client
    .query({ query: GetSpecificStrigaTransactionDocument, variables: { transaction }, fetchPolicy: 'no-cache' })
    .catch(() => undefined);
  const payment = answer?.data?.getSpecificStrigaTransaction;
  return payment?.__typename === 'StrigaLightningTransaction' ? payment.status : undefined;
}
