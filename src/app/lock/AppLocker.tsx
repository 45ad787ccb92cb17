import type { NavigationContainerRef } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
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
import { useEndSession } from './useEndSession';

type AppLockerProps = { rootStackRef: RefObject<NavigationContainerRef<ReactNavigation.RootParamList> | null> };

/** Judges every return to the app by the time away: a short one passes, a longer one asks who it is, a long one signs out. */
export function AppLocker({ rootStackRef }: AppLockerProps) {
  const promptTexts = useAccountPromptTexts();
  const { palette } = useTheme();
  const { authenticated } = useAccounts();
  const endSession = useEndSession();
  const { isBiometricSupported, askBiometricAuthenticationInGeneral } = useBiometricsV2();
  const { additionalState, appLockStatus } = useAppState();
  const [isLocked, setLocked] = useState(false);

  const unlock = async () => {
    const isConfirmed =
      isBiometricSupported && (await askBiometricAuthenticationInGeneral(promptTexts).catch(() => false));
    if (!isConfirmed) endSession();
  };

  const check = useEffectEvent(async (isAlertExpected: boolean, hasReturned: boolean, timeAway?: AppLockStatus) => {
    const state = rootStackRef.current?.getRootState();
    if (!state) return undefined;
    if (state.routes[state.index]?.name !== 'Authenticated') return setLocked(false);
    if (Platform.OS === 'ios' && isAlertExpected) {
      setLocked(false);
      return setNativeNotificationsAlertInForeground(false);
    }
    if (!hasReturned) return undefined;

    push.clearDelivered();
    setLocked(timeAway === AppLockStatus.LOCKED);
    if (timeAway === AppLockStatus.LOCKED) {
      await unlock();
      setLocked(false);
    }
    if (timeAway === AppLockStatus.TIMEOUT) endSession();
    return undefined;
  });
  useEffect(() => {
    // Whoever leaves again before the keychain answers must not replace a long absence by a short one.
    const hasReturned = additionalState === AdditionalAppStateList.GOT_FOCUS;
    isNativeNotificationsAlertInForeground().then((isExpected) => check(isExpected, hasReturned, appLockStatus));
  }, [additionalState, appLockStatus, authenticated]);

  if (!isLocked) return null;
  return (
    <View style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center' }]}>
      <Logo foreground={palette.get('primaryGrey')} />
    </View>
  );
}

export function AppLockerWrapper({ rootStackRef }: AppLockerProps) {
  const { authenticated } = useAccounts();
  return authenticated ? <AppLocker rootStackRef={rootStackRef} /> : null;
}
