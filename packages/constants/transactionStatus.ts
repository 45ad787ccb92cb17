/** The API's states of trades and transfers. */
export const TransactionStatus = {
  PENDING: 'pending',
  QUEUED: 'queued',
  COMPLETE: 'complete',
  FAILED: 'failed',
  RETURN: 'return',
  REPLACED: 'replaced',
  CANCEL: 'cancel',
  SCHEDULED: 'scheduled',
  UNKNOWN: 'unknown',
} as const;
export type TransactionStatus = (typeof TransactionStatus)[keyof typeof TransactionStatus];
