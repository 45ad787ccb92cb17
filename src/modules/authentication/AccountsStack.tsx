import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { env } from '@corvane/constants/environment';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import { AuthChoice } from './AuthChoice/AuthChoice';
import type { AccountsStackParams } from './routes';

const Stack = createNativeStackNavigator<AccountsStackParams>();
const UserInterfaceLibrary = lazyScreen(
  () => import('@/modules/showroom/UserInterfaceLibrary'),
  'UserInterfaceLibrary',
);
const Login = lazyScreen(() => import('./Login/Login'), 'Login');

export const AccountsStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="AuthChoice" component={AuthChoice} />
    <Stack.Screen name="Login" component={Login} />
    {env('REACT_APP_ENV') !== 'production' && (
      <Stack.Screen name="UserInterfaceLibrary" component={UserInterfaceLibrary} />
    )}
  </Stack.Navigator>
);
