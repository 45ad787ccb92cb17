import { isSameMonth } from 'date-fns/isSameMonth';
import { isToday } from 'date-fns/isToday';
import type { IntlShape } from 'react-intl';
import type { Transaction } from './usePortfolioActivity';

export type TransactionRow = { transaction: Transaction; label?: string; hasDivider: boolean };

type Activity = { transactions?: readonly Transaction[]; intl: IntlShape };

/** The newest first: those of today under their label, then one group for each month. */
export function getParsedTransactions({ transactions = [], intl }: Activity): TransactionRow[] {
  const sorted = transactions
    .map((transaction) => ({ transaction, time: Date.parse(transaction.transactionTime ?? '') || 0 }))
    .sort((a, b) => b.time - a.time);
  let month: number | undefined;
  return sorted.map(({ transaction, time }, index) => {
    const next = sorted[index + 1]?.time;
    if (isToday(time)) {
      const label = index === 0 ? intl.formatMessage({ id: 'zWgbGg', defaultMessage: 'Today' }) : undefined;
      return { transaction, label, hasDivider: next !== undefined && isToday(next) };
    }
    const hasDivider = next !== undefined && isSameMonth(time, next);
    if (month !== undefined && isSameMonth(time, month)) return { transaction, hasDivider };
    month = time;
    return { transaction, label: intl.formatDate(time, { month: 'long', year: 'numeric' }), hasDivider };
  });
}
