import { createStack } from '@/services/navigation/createStack';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import type { TradingStackParams } from './routes';

export const TradingStack = createStack<TradingStackParams>({
  StrigaSwap: lazyScreen(() => import('./StrigaSwapScreen/StrigaSwapScreen'), 'StrigaSwapScreen'),
  StrigaSwapConfirm: lazyScreen(
    () => import('./StrigaConfirmSwapScreen/StrigaConfirmSwapScreen'),
    'StrigaConfirmSwapScreen',
  ),
  TransactionResult: lazyScreen(() => import('@/components/TransactionResultScreen'), 'TransactionResultScreen'),
  StrigaSwapHistory: lazyScreen(
    () => import('./StrigaSwapHistoryScreen/StrigaSwapHistoryScreen'),
    'StrigaSwapHistoryScreen',
  ),
});
