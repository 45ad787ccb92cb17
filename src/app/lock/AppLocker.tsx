import type { NavigationContainerRef } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { push } from '@corvane/platform/push';
import { AdditionalAppStateList, AppLockStatus, useAppState } from '@corvane/utils/useAppState';
import { Logo } from '@kit/illustrations/Logo';
import { useTheme } from '@kit/theme/ThemeProvider';
import { useAccountPromptTexts } from '@/services/biometrics/useAccountPromptTexts';
import { useBiometricsV2 } from '@/services/biometrics/useBiometricsV2';
import {
  isNativeNotificationsAlertInForeground,
  setNativeNotificationsAlertInForeground,
} from '@/services/push/nativeNotificationsAlert';
import { useAccounts } from '@/services/session/AccountsProvider';
import { useIdentityCheckState } from '@/services/session/identityCheckState';
import { useEndSession } from '@/services/session/useEndSession';

type AppLockerProps = { rootStackRef: RefObject<NavigationContainerRef<ReactNavigation.RootParamList> | null> };

/** Whether a screen has said that the system would ask something; it counts once. */
const takeExpectedAlert = async () => {
  const isExpected = Platform.OS === 'ios' && (await isNativeNotificationsAlertInForeground().catch(() => false));
  if (isExpected) await setNativeNotificationsAlertInForeground(false).catch(() => {});
  return isExpected;
};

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

  /** A question of the system's leaves the app in front, and what it is about in sight. */
  const isQuestion = useEffectEvent(async () => {
    leftForIdentityCheck.current = useIdentityCheckState.getState().isOpen;
    const isInFront = appState.appState === 'inactive' && !isAsking.current;
    return (await takeExpectedAlert()) && isInFront;
  });
  const mayReturn = useEffectEvent(async () => {
    // A sign-in that is still on its way has nothing to protect; once it is answered, this return is judged.
    if (!authenticated || judged.current === appState) return false;
    const state = rootStackRef.current?.getRootState();
    const isSigningUp = state?.routes[state.index]?.name === 'OnboardingAuthenticated';
    const isExcused = isSigningUp || leftForIdentityCheck.current;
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
  const letIn = useEffectEvent(() => {
    if (appState.additionalState === AdditionalAppStateList.GOT_FOCUS) setPassed(appState);
  });
  useEffect(() => {
    if (appState.additionalState === AdditionalAppStateList.LOST_FOCUS)
      isQuestion().then((isSo) => isSo && setPassed(appState));
    if (appState.additionalState === AdditionalAppStateList.GOT_FOCUS) mayReturn().then((isSo) => isSo && letIn());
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
