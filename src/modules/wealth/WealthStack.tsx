import { createStack } from '@/services/navigation/createStack';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import { WealthDashboardScreen } from './Dashboard/WealthDashboardScreen';
import type { WealthStackParams } from './routes';

const Stack = createStack<WealthStackParams>();
const NotBuiltYet = lazyScreen(() => import('@/services/navigation/NotBuiltYet'), 'NotBuiltYet');
const CreateSavingsPlanScreen = lazyScreen(
  () => import('./savingsPlans/CreateSavingsPlanScreen'),
  'CreateSavingsPlanScreen',
);
const CreateSavingsPlanDetailsScreen = lazyScreen(
  () => import('./savingsPlans/CreateSavingsPlanDetailsScreen'),
  'CreateSavingsPlanDetailsScreen',
);
const CreateSavingsPlanConfirmScreen = lazyScreen(
  () => import('./savingsPlans/CreateSavingsPlanConfirmScreen'),
  'CreateSavingsPlanConfirmScreen',
);
const CreateSavingsPlanSuccessScreen = lazyScreen(
  () => import('./savingsPlans/CreateSavingsPlanSuccessScreen'),
  'CreateSavingsPlanSuccessScreen',
);
const EditSavingsPlanDetailsScreen = lazyScreen(
  () => import('./savingsPlans/EditSavingsPlanDetailsScreen'),
  'EditSavingsPlanDetailsScreen',
);
const EditSavingsPlanConfirmScreen = lazyScreen(
  () => import('./savingsPlans/EditSavingsPlanConfirmScreen'),
  'EditSavingsPlanConfirmScreen',
);

/** The tab "Home". */
export const WealthStack = () => (
  <Stack.Navigator initialRouteName="WealthDashboard">
    <Stack.Screen name="WealthDashboard" component={WealthDashboardScreen} />
    <Stack.Screen name="PortfolioAssetDetails" component={NotBuiltYet} />
    <Stack.Screen name="CreateSavingsPlanScreen" component={CreateSavingsPlanScreen} />
    <Stack.Screen name="CreateSavingsPlanDetailsScreen" component={CreateSavingsPlanDetailsScreen} />
    <Stack.Screen name="CreateSavingsPlanConfirmScreen" component={CreateSavingsPlanConfirmScreen} />
    <Stack.Screen name="CreateSavingsPlanSuccessScreen" component={CreateSavingsPlanSuccessScreen} />
    <Stack.Screen name="EditSavingsPlanDetailsScreen" component={EditSavingsPlanDetailsScreen} />
    <Stack.Screen name="EditSavingsPlanConfirmScreen" component={EditSavingsPlanConfirmScreen} />
  </Stack.Navigator>
);
