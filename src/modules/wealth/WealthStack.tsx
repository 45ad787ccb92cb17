import { createStack } from '@/services/navigation/createStack';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import type { WealthStackParams } from './routes';

const Stack = createStack<WealthStackParams>();
const NotBuiltYet = lazyScreen(() => import('@/services/navigation/NotBuiltYet'), 'NotBuiltYet');
const PortfolioAssetDetailsScreen = lazyScreen(
  () => import('./AssetDetails/PortfolioAssetDetailsScreen'),
  'PortfolioAssetDetailsScreen',
);

/** The tab "Home". */
export const WealthStack = () => (
  <Stack.Navigator initialRouteName="WealthDashboard">
    <Stack.Screen name="WealthDashboard" component={NotBuiltYet} />
    <Stack.Screen name="PortfolioAssetDetails" component={PortfolioAssetDetailsScreen} />
    <Stack.Screen name="CreateSavingsPlanScreen" component={NotBuiltYet} />
    <Stack.Screen name="CreateSavingsPlanDetailsScreen" component={NotBuiltYet} />
    <Stack.Screen name="CreateSavingsPlanConfirmScreen" component={NotBuiltYet} />
    <Stack.Screen name="CreateSavingsPlanSuccessScreen" component={NotBuiltYet} />
    <Stack.Screen name="EditSavingsPlanDetailsScreen" component={NotBuiltYet} />
    <Stack.Screen name="EditSavingsPlanConfirmScreen" component={NotBuiltYet} />
  </Stack.Navigator>
);
