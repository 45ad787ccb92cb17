import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import type { WealthStackParams } from './routes';

const Stack = createNativeStackNavigator<WealthStackParams>();
const NotBuiltYet = lazyScreen(() => import('@/services/navigation/NotBuiltYet'), 'NotBuiltYet');

const screenOptions = { headerShown: false, gestureEnabled: false };

/** The tab "Home". */
export const WealthStack = () => (
  <Stack.Navigator initialRouteName="WealthDashboard" screenOptions={screenOptions}>
    <Stack.Screen name="WealthDashboard" component={NotBuiltYet} />
    <Stack.Screen name="PortfolioAssetDetails" component={NotBuiltYet} />
    <Stack.Screen name="CreateSavingsPlanScreen" component={NotBuiltYet} />
    <Stack.Screen name="CreateSavingsPlanDetailsScreen" component={NotBuiltYet} />
    <Stack.Screen name="CreateSavingsPlanConfirmScreen" component={NotBuiltYet} />
    <Stack.Screen name="CreateSavingsPlanSuccessScreen" component={NotBuiltYet} />
    <Stack.Screen name="EditSavingsPlanDetailsScreen" component={NotBuiltYet} />
    <Stack.Screen name="EditSavingsPlanConfirmScreen" component={NotBuiltYet} />
  </Stack.Navigator>
);
