import { env } from '@corvane/constants/environment';
import { createStack } from '@/services/navigation/createStack';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import { AuthChoice } from './AuthChoice/AuthChoice';
import type { AccountsStackParams } from './routes';

const Stack = createStack<AccountsStackParams>();
const Login = lazyScreen(() => import('./Login/Login'), 'Login');
const VerifyLoginSMS = lazyScreen(() => import('./VerifyLoginSMS/VerifyLoginSMS'), 'VerifyLoginSMS');
const ResetPassword = lazyScreen(() => import('./ResetPassword/ResetPassword'), 'ResetPassword');
const UnauthChangePassword = lazyScreen(
  () => import('./UnauthChangePassword/UnauthChangePassword'),
  'UnauthChangePassword',
);
const NotBuiltYet = lazyScreen(() => import('@/services/navigation/NotBuiltYet'), 'NotBuiltYet');
const UserInterfaceLibrary = lazyScreen(
  () => import('@/modules/showroom/UserInterfaceLibrary'),
  'UserInterfaceLibrary',
);

/** What a customer sees while signed out. */
export const AccountsStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="AuthChoice" component={AuthChoice} />
    <Stack.Screen name="Login" component={Login} />
    <Stack.Screen name="VerifyLoginSMS" component={VerifyLoginSMS} />
    <Stack.Screen name="ResetPassword" component={ResetPassword} />
    <Stack.Screen name="UnauthChangePassword" component={UnauthChangePassword} />
    <Stack.Screen name="OnboardingUnauthenticated" component={NotBuiltYet} />
    {env('REACT_APP_ENV') !== 'production' && (
      <Stack.Screen name="UserInterfaceLibrary" component={UserInterfaceLibrary} />
    )}
  </Stack.Navigator>
);
