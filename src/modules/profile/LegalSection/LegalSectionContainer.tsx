import { useIntl } from 'react-intl';
import { View } from 'react-native';
import { envText } from '@corvane/constants/environment';
import { EventNames } from '@corvane/constants/events';
import { Lock } from '@kit/Icons/Lock';
import { openUrl } from '@kit/openUrl';
import { useScreenOnComponentMount } from '@/services/telemetry/analytics';
import { SettingsPage } from '../components/SettingsPage';
import { SettingsRow } from '../components/SettingsRow';

export function LegalSectionContainer() {
  const { formatMessage } = useIntl();
  useScreenOnComponentMount(EventNames.CONTROL_CENTRE_LEGAL_SECTION_SCREEN);
  const documents = {
    TERMS_URL: formatMessage({ id: 'arPp4e', defaultMessage: 'Terms & Conditions' }),
    PRIVACY_POLICY_URL: formatMessage({ id: 'vx0nkZ', defaultMessage: 'Privacy Policy' }),
    STRIGA_TERMS_URL: formatMessage({ id: 'ZUTrvq', defaultMessage: 'Striga Terms of Service' }),
    STRIGA_PRIVACY_POLICY_URL: formatMessage({ id: 'vdO/8g', defaultMessage: 'Striga Privacy Policy' }),
  };
  return (
    <SettingsPage title={formatMessage({ id: 'obMaej', defaultMessage: 'Legal documents' })} topSpacing={12}>
      <View style={{ gap: 4 }}>
        {Object.entries(documents).map(([setting, title]) => (
          <SettingsRow key={setting} icon={<Lock />} title={title} onPress={() => openUrl(envText(setting))} />
        ))}
      </View>
    </SettingsPage>
  );
}
