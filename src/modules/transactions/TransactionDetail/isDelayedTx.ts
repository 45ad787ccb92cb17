import { TransactionStatus } from '@corvane/constants/transactionStatus';
import type { FetchedTransaction } from '../routes';
import { isSent, isVaultTransfer } from './transactionDetailKind';

const PATIENCE = 5 * 60_000;
const openStates: readonly unknown[] = [
  undefined,
  null,
  '',
  TransactionStatus.PENDING,
  TransactionStatus.QUEUED,
  TransactionStatus.DELAYED,
];

/** Ether that left the vault a while ago and hasn't arrived. What has failed or was canceled is never paid again. */
export const isDelayedTx = (transaction: FetchedTransaction) =>
  isVaultTransfer(transaction) &&
  transaction.__typename === 'EthereumTransaction' &&
  isSent(transaction) &&
  openStates.includes(transaction.status) &&
  Date.now() - Date.parse(transaction.createdAt ?? '') > PATIENCE;
