import { env } from '@corvane/constants/environment';
import { createStack } from '@/services/navigation/createStack';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import { AuthChoice } from './AuthChoice/AuthChoice';
import type { AccountsStackParams } from './routes';

const Stack = createStack<AccountsStackParams>();
const UserInterfaceLibrary = lazyScreen(
  () => import('@/modules/showroom/UserInterfaceLibrary'),
  'UserInterfaceLibrary',
);
const Login = lazyScreen(() => import('./Login/Login'), 'Login');

export const AccountsStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="AuthChoice" component={AuthChoice} />
    <Stack.Screen name="Login" component={Login} />
    {env('REACT_APP_ENV') !== 'production' && (
      <Stack.Screen name="UserInterfaceLibrary" component={UserInterfaceLibrary} />
    )}
  </Stack.Navigator>
);
