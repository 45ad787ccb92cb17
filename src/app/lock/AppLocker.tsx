import type { NavigationContainerRef } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, Platform, StyleSheet, View } from 'react-native';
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
import { useEndSession } from './useEndSession';

type AppLockerProps = { rootStackRef: RefObject<NavigationContainerRef<ReactNavigation.RootParamList> | null> };

/** Whether a screen has said that the system would ask something; it counts once. */
const takeExpectedAlert = async () => {
  const isExpected = Platform.OS === 'ios' && (await isNativeNotificationsAlertInForeground());
  if (isExpected) await setNativeNotificationsAlertInForeground(false);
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
  const [isCovered, setCovered] = useState(false);
  const judged = useRef(appState);
  const isAsking = useRef(false);
  const leftForIdentityCheck = useRef(false);

  const unlock = async () => {
    isAsking.current = true;
    const isConfirmed =
      isBiometricSupported && (await askBiometricAuthenticationInGeneral(promptTexts).catch(() => false));
    isAsking.current = false;
    if (!isConfirmed) endSession();
    setCovered(AppState.currentState === 'background');
  };

  const onLeave = useEffectEvent(() => {
    leftForIdentityCheck.current = useIdentityCheckState.getState().isOpen;
    setCovered(true);
  });
  /** The app is still in front: what the question is about stays in sight. */
  const onExpectedAlert = useEffectEvent(() => {
    if (appState.appState === 'inactive' && !isAsking.current) setCovered(false);
  });
  const onReturn = useEffectEvent(() => {
    const state = rootStackRef.current?.getRootState();
    const isSigningUp = state?.routes[state.index]?.name === 'OnboardingAuthenticated';
    // While a sign-in is on its way there is nothing to protect yet; once it is answered, this return is judged.
    if (!authenticated) return setCovered(false);
    if (judged.current === appState) return undefined;
    const isExcused = isSigningUp || leftForIdentityCheck.current;
    const timeAway = isExcused ? AppLockStatus.IN_GRACE_PERIOD : appState.appLockStatus;
    const isLocked = timeAway === AppLockStatus.LOCKED;
    if (isLocked && loading) return setCovered(true); // until it is known whether the phone can ask
    judged.current = appState;
    if (!isSigningUp) push.clearDelivered();
    if (timeAway === AppLockStatus.TIMEOUT) return endSession();
    // The prompt itself can take the app away and back: its answer decides, and until then the cover stays.
    if (isAsking.current) return undefined;
    setCovered(isLocked);
    if (isLocked) unlock();
    return undefined;
  });
  useEffect(() => {
    if (appState.additionalState === AdditionalAppStateList.LOST_FOCUS) {
      onLeave();
      takeExpectedAlert().then(
        (isExpected) => isExpected && onExpectedAlert(),
        () => {},
      );
    }
    if (appState.additionalState === AdditionalAppStateList.GOT_FOCUS) onReturn();
  }, [appState, authenticated, loading]);

  if (!isCovered) return null;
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
