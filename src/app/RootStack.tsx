import {
  CommonActions,
  NavigationContainer,
  type NavigationContainerRef,
  type NavigationState,
} from '@react-navigation/native';
import { type RefObject, useEffect } from 'react';
import { OverlayHost } from '@kit/OverlayHost';
import { errorReporting } from '@corvane/platform/errorReporting';
import { AccountsStack } from './AccountsStack';
import { createStack } from '@/services/navigation/createStack';
import { lazyScreen } from '@/services/navigation/lazyScreen';
import { useAccounts } from '@/services/session/AccountsProvider';
import { useLinks } from './links/useLinks';
import type { RootStackParams } from './routes';

const AuthenticatedStack = lazyScreen(() => import('./AuthenticatedStack'), 'AuthenticatedStack');
const Stack = createStack<RootStackParams>({
  Authenticated: AuthenticatedStack,
  Unauthenticated: AccountsStack,
  OnboardingAuthenticated: lazyScreen(
    () => import('@/modules/signUp/OnboardingStackAuthenticated'),
    'OnboardingStackAuthenticated',
  ),
});
const [signedInOnly, signedOutOnly] = [['Authenticated'], ['Unauthenticated']] as const;

// Links are followed by `useLinks`. Route parameters, a typed password among them, stay out of the browser's address bar.
const linking = { prefixes: [], getInitialURL: () => null, subscribe: () => undefined, getPathFromState: () => '/' };
const toLogin = () =>
  CommonActions.reset({ routes: [{ name: 'Unauthenticated', params: { screen: 'Login', initial: false } }] });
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
  useEffect(() => {
    // A session can end during the personal details, which stay open by themselves.
    const state = authenticated ? undefined : innerRef.current?.getRootState();
    if (state?.routes.some(({ name }) => name === 'OnboardingAuthenticated')) innerRef.current?.dispatch(toLogin());
  }, [authenticated, innerRef]);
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
        <Stack without={authenticated ? signedOutOnly : signedInOnly} />
      </OverlayHost>
    </NavigationContainer>
  );
}
