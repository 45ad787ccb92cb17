import { createStack } from '@/services/navigation/createStack';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import { WealthDashboardScreen } from './Dashboard/WealthDashboardScreen';
import type { WealthStackParams } from './routes';

const Stack = createStack<WealthStackParams>();
const NotBuiltYet = lazyScreen(() => import('@/services/navigation/NotBuiltYet'), 'NotBuiltYet');

/** The tab "Home". */
export const WealthStack = () => (
  <Stack.Navigator initialRouteName="WealthDashboard">
    <Stack.Screen name="WealthDashboard" component={WealthDashboardScreen} />
    <Stack.Screen name="PortfolioAssetDetails" component={NotBuiltYet} />
    <Stack.Screen name="CreateSavingsPlanScreen" component={NotBuiltYet} />
    <Stack.Screen name="CreateSavingsPlanDetailsScreen" component={NotBuiltYet} />
    <Stack.Screen name="CreateSavingsPlanConfirmScreen" component={NotBuiltYet} />
    <Stack.Screen name="CreateSavingsPlanSuccessScreen" component={NotBuiltYet} />
    <Stack.Screen name="EditSavingsPlanDetailsScreen" component={NotBuiltYet} />
    <Stack.Screen name="EditSavingsPlanConfirmScreen" component={NotBuiltYet} />
  </Stack.Navigator>
);
