import { createStack } from '@/services/navigation/createStack';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import { WealthDashboardScreen } from './Dashboard/WealthDashboardScreen';
import type { WealthStackParams } from './routes';

/** The tab "Home". */
export const WealthStack = createStack<WealthStackParams>({
  WealthDashboard: WealthDashboardScreen,
  PortfolioAssetDetails: lazyScreen(
    () => import('./AssetDetails/PortfolioAssetDetailsScreen'),
    'PortfolioAssetDetailsScreen',
  ),
  CreateSavingsPlanScreen: lazyScreen(
    () => import('./savingsPlans/CreateSavingsPlanScreen'),
    'CreateSavingsPlanScreen',
  ),
  CreateSavingsPlanDetailsScreen: lazyScreen(
    () => import('./savingsPlans/CreateSavingsPlanDetailsScreen'),
    'CreateSavingsPlanDetailsScreen',
  ),
  CreateSavingsPlanConfirmScreen: lazyScreen(
    () => import('./savingsPlans/CreateSavingsPlanConfirmScreen'),
    'CreateSavingsPlanConfirmScreen',
  ),
  CreateSavingsPlanSuccessScreen: lazyScreen(
    () => import('./savingsPlans/CreateSavingsPlanSuccessScreen'),
    'CreateSavingsPlanSuccessScreen',
  ),
  EditSavingsPlanDetailsScreen: lazyScreen(
    () => import('./savingsPlans/EditSavingsPlanDetailsScreen'),
    'EditSavingsPlanDetailsScreen',
  ),
  EditSavingsPlanConfirmScreen: lazyScreen(
    () => import('./savingsPlans/EditSavingsPlanConfirmScreen'),
    'EditSavingsPlanConfirmScreen',
  ),
});
