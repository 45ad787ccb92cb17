import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import { AuthChoice } from './AuthChoice/AuthChoice';
import type { AccountsStackParams } from './routes';

const Stack = createNativeStackNavigator<AccountsStackParams>();
const Login = lazyScreen(() => import('./Login/Login'), 'Login');

export const AccountsStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="AuthChoice" component={AuthChoice} />
    <Stack.Screen name="Login" component={Login} />
  </Stack.Navigator>
);
