import type { NavigationContainerRef } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { push } from '@corvane/platform/push';
import { AdditionalAppStateList, AppLockStatus, useAppState } from '@corvane/utils/useAppState';
import { Logo } from '@kit/illustrations/Logo';
import { useTheme } from '@kit/theme/ThemeProvider';
import { useAccountPromptTexts } from '@/services/biometrics/useAccountPromptTexts';
import { useBiometricsV2 } from '@/services/biometrics/useBiometricsV2';
import { isNativeNotificationsAlertInForeground } from '@/services/push/nativeNotificationsAlert';
import { useAccounts } from '@/services/session/AccountsProvider';
import { useIdentityCheckState } from '@/services/session/identityCheckState';
import { useEndSession } from '@/services/session/useEndSession';

type AppLockerProps = { rootStackRef: RefObject<NavigationContainerRef<ReactNavigation.RootParamList> | null> };

/** Handing in one's documents can take that long. */
const IDENTITY_CHECK_SECONDS = 1800;

/**
 * Judges every return to the app by the time away: a short one passes, a longer one asks who it is, a long one signs
 * out. The app is covered from the departure on, so that it is when it comes back and among the open apps, until the
 * return has passed.
 */
export function AppLocker({ rootStackRef }: AppLockerProps) {
  const promptTexts = useAccountPromptTexts();
  const { palette } = useTheme();
  const { authenticated } = useAccounts();
  const endSession = useEndSession();
  const { loading, isBiometricSupported, askBiometricAuthenticationInGeneral } = useBiometricsV2();
  const appState = useAppState();
  const [passed, setPassed] = useState(appState);
  const judged = useRef(appState);
  const isAsking = useRef(false);
  const leftForIdentityCheck = useRef(false);

  const unlock = async () => {
    isAsking.current = true;
    const isConfirmed =
      isBiometricSupported && (await askBiometricAuthenticationInGeneral(promptTexts).catch(() => false));
    isAsking.current = false;
    if (!isConfirmed) endSession();
    return isConfirmed;
  };

  const noteDeparture = useEffectEvent(() => {
    leftForIdentityCheck.current = useIdentityCheckState.getState().isOpen;
    // A question of the system's leaves an iPhone's app in front, and what it is about in sight.
    const isInFront = appState.appState === 'inactive' && !isAsking.current;
    if (isInFront && isNativeNotificationsAlertInForeground()) setPassed(appState);
  });
  const mayReturn = useEffectEvent(async () => {
    // A sign-in that is still on its way has nothing to protect; once it is answered, this return is judged.
    if (!authenticated || judged.current === appState) return false;
    const state = rootStackRef.current?.getRootState();
    const isSigningUp = state?.routes[state.index]?.name === 'OnboardingAuthenticated';
    const isCheckingIdentity = leftForIdentityCheck.current && (appState.secondsAway ?? 0) < IDENTITY_CHECK_SECONDS;
    const isExcused = isSigningUp || isCheckingIdentity;
    const timeAway = isExcused ? AppLockStatus.IN_GRACE_PERIOD : appState.appLockStatus;
    const isLocked = timeAway === AppLockStatus.LOCKED;
    if (isLocked && loading) return false; // until it is known whether the phone can ask
    judged.current = appState;
    if (!isSigningUp) push.clearDelivered();
    if (timeAway === AppLockStatus.TIMEOUT) endSession();
    // The prompt itself can take the app away and back: its answer decides.
    if (timeAway === AppLockStatus.TIMEOUT || isAsking.current) return false;
    return isLocked ? unlock() : true;
  });
  const askAgain = useEffectEvent(async () => isAsking.current && unlock());
  const letIn = useEffectEvent((isAllowed: boolean) => {
    if (isAllowed && appState.additionalState === AdditionalAppStateList.GOT_FOCUS) setPassed(appState);
  });
  useEffect(() => {
    if (appState.additionalState === AdditionalAppStateList.LOST_FOCUS) noteDeparture();
    if (appState.additionalState !== AdditionalAppStateList.GOT_FOCUS) return;
    // Android never shows a question that came just as the app was left again, and never answers it.
    const isLost = Platform.OS === 'android' && isAsking.current;
    const timer = isLost ? setTimeout(() => askAgain().then(letIn), 1000) : undefined;
    mayReturn().then(letIn);
    return () => clearTimeout(timer);
  }, [appState, authenticated, loading]);

  const wasLeft = appState.additionalState !== undefined;
  if (!authenticated || !wasLeft || passed === appState) return null;
  return (
    <View
      aria-modal
      accessibilityViewIsModal
      testID="app-lock"
      style={[
        StyleSheet.absoluteFill,
        { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.get('backgroundLight') },
      ]}
    >
      <Logo foreground={palette.get('primaryGrey')} />
    </View>
  );
}

/** From the moment somebody signs in: an absence can begin before the sign-in is answered. */
export function AppLockerWrapper({ rootStackRef }: AppLockerProps) {
  const { authenticated, loading } = useAccounts();
  return authenticated || loading ? <AppLocker rootStackRef={rootStackRef} /> : null;
}
