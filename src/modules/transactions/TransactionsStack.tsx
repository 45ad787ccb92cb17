import { createStack } from '@/services/navigation/createStack';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import type { TransactionsStackParams } from './routes';

export const TransactionsStack = createStack<TransactionsStackParams>({
  TransactionDetail: lazyScreen(
    () => import('./TransactionDetail/TransactionDetailContainer'),
    'TransactionDetailContainer',
  ),
});
