import { NavigationContainer, type NavigationContainerRef, type NavigationState } from '@react-navigation/native';
import { type RefObject, useEffect } from 'react';
import { OverlayHost } from '@kit/OverlayHost';
import { errorReporting } from '@corvane/platform/errorReporting';
import { AccountsStack } from '@/modules/authentication/AccountsStack';
import { createStack } from '@/services/navigation/createStack';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import { useAccounts } from '@/services/session/AccountsProvider';
import { useLinks } from './links/useLinks';
import type { RootStackParams } from './routes';

const Stack = createStack<RootStackParams>();
const AuthenticatedStack = lazyScreen(() => import('./AuthenticatedStack'), 'AuthenticatedStack');
const NotBuiltYet = lazyScreen(() => import('@/services/navigation/NotBuiltYet'), 'NotBuiltYet');

// Links are followed by `useLinks`. Route parameters, a typed password among them, stay out of the browser's address bar.
const linking = { prefixes: [], getInitialURL: () => null, subscribe: () => undefined, getPathFromState: () => '/' };
const documentTitle = { formatter: () => 'Corvane' };

type RootStackProps = {
  innerRef: RefObject<NavigationContainerRef<ReactNavigation.RootParamList> | null>;
  onNavigationStateChange?: (state?: NavigationState) => void;
};

export function RootStack({ innerRef, onNavigationStateChange }: RootStackProps) {
  const { authenticated, loading } = useAccounts();
  useEffect(() => {
    // While the sign-in runs; should it fail, the screen itself tries again.
    if (loading) AuthenticatedStack.preload().catch(() => {});
  }, [loading]);
  const start = useLinks(innerRef, authenticated);
  if (!start) return null;
  return (
    <NavigationContainer
      ref={innerRef}
      initialState={start.initialState}
      linking={linking}
      documentTitle={documentTitle}
      onStateChange={onNavigationStateChange}
      onReady={() => errorReporting.registerNavigationContainer(innerRef)}
    >
      <OverlayHost>
        <Stack.Navigator>
          {authenticated ? (
            <Stack.Screen name="Authenticated" component={AuthenticatedStack} />
          ) : (
            <Stack.Screen name="Unauthenticated" component={AccountsStack} />
          )}
          <Stack.Screen name="OnboardingAuthenticated" component={NotBuiltYet} />
        </Stack.Navigator>
      </OverlayHost>
    </NavigationContainer>
  );
}
