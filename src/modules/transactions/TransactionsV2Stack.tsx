import { createStack } from '@/services/navigation/createStack';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import type { TransactionsV2StackParams } from './routes';

export const TransactionsV2Stack = createStack<TransactionsV2StackParams>({
  TransactionDetails: lazyScreen(
    () => import('./TransactionDetailsScreen/TransactionDetailsScreen'),
    'TransactionDetailsScreen',
  ),
});
