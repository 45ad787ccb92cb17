import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { EventNames } from '@corvane/constants/events';
import { Key } from '@kit/Icons/Key';
import { ShieldLock } from '@kit/Icons/ShieldLock';
import { TouchId } from '@kit/Icons/TouchId';
import { usePersonalInfoQuery } from '@/graphql/generated/user';
import { useBiometricsV2 } from '@/services/biometrics/useBiometricsV2';
import { track, useScreenOnComponentMount } from '@/services/telemetry/analytics';
import { SettingsPage } from '../components/SettingsPage';
import { SettingsRow } from '../components/SettingsRow';
import { SwitchRow } from '../components/SwitchRow';
import { useStoredSwitch } from '../components/useStoredSwitch';
import { useFetchTwoFactorState } from '../TwoFactor/useFetchTwoFactorState';

export function SecurityContainer() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { biometryLabel, ...biometrics } = useBiometricsV2();
  const hasTwoFactor = usePersonalInfoQuery().data?.user?.twoFactorEnabled;
  const fetchTwoFactorState = useFetchTwoFactorState();
  useFocusEffect(
    useCallback(() => {
      fetchTwoFactorState().catch(() => {});
    }, [fetchTwoFactorState]),
  );
  useScreenOnComponentMount(EventNames.CONTROL_CENTRE_SECURITY_SCREEN);
  const { isOn, toggle } = useStoredSwitch({
    stored: biometrics.loading ? undefined : biometrics.canUseBiometricForLogin,
    store: biometrics.setAllowBiometricForLogin,
    onStored: (isAllowed) => isAllowed && track(EventNames.CONTROL_CENTRE_SECURITY_BIOMETRICS),
  });
  const biometricType = { biometricType: biometryLabel };
  const twoFactorState = hasTwoFactor
    ? formatMessage({ id: 'V52jNn', defaultMessage: 'Enabled' })
    : formatMessage({ id: 'tthToS', defaultMessage: 'Disabled' });
  return (
    <SettingsPage title={formatMessage({ id: 'Py189G', defaultMessage: 'Security' })}>
      <View style={{ gap: 4 }}>
        {biometrics.isBiometricSupported && (
          <SwitchRow
            icon={<TouchId />}
            title={formatMessage({ id: 'GoUy5j', defaultMessage: '{biometricType} Login' }, biometricType)}
            description={formatMessage(
              { id: 'b4uRLB', defaultMessage: 'Allow {biometricType} log in.' },
              biometricType,
            )}
            isOn={isOn}
            onToggle={toggle}
          />
        )}
        <SettingsRow
          icon={<Key />}
          title={formatMessage({ id: 'XZ9c0y', defaultMessage: 'Change Master Password' })}
          description={formatMessage({ id: 'a9HB1F', defaultMessage: 'Update your master password.' })}
          onPress={() => navigate('ChangePassword')}
        />
        <SettingsRow
          icon={<ShieldLock />}
          title={formatMessage({ id: 'AJyYQz', defaultMessage: 'Two-Factor Authentication' })}
          description={hasTwoFactor !== undefined && twoFactorState}
          onPress={() => navigate(hasTwoFactor ? 'TwoFactorDisable' : 'TwoFactorSetup')}
        />
      </View>
    </SettingsPage>
  );
}
