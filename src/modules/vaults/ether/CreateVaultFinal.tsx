import { defineMessages, type MessageDescriptor, useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import { HandWritingImage } from '@kit/illustrations/HandWritingImage';
import { Loading } from '@/components/Loading';
import { type BiometryType, useBiometricsV2 } from '@/services/biometrics/useBiometricsV2';
import { useScreenOnComponentMount } from '@/services/telemetry/analytics';
import { buttonLabels } from '../components/buttonLabels';
import { CreateVaultLayout } from '../components/CreateVaultLayout';
import { InfoScreenWithOrderedList } from '../components/infoScreens';
import { useCreateVaultFinal } from './useCreateVaultFinal';

const biometricsCtaMessages: Partial<Record<BiometryType, MessageDescriptor>> = defineMessages({
  FaceID: { id: 'FWRsHV', defaultMessage: 'Enable Face ID' },
  TouchID: { id: '5R58+K', defaultMessage: 'Enable Touch ID' },
  Fingerprint: { id: 'Fx7ZHq', defaultMessage: 'Enable Fingerprint' },
});

export function CreateVaultFinal() {
  const { formatMessage } = useIntl();
  const { loading, biometricType, biometryLabel } = useBiometricsV2();
  const label: MessageDescriptor = biometricsCtaMessages[biometricType] ?? buttonLabels.enableBiometrics;
  const { submit, button, layout } = useCreateVaultFinal(biometryLabel);
  useScreenOnComponentMount(EventNames.WALLET_ETH_CREATE_BIOMETRICS_SCREEN);
  return (
    <CreateVaultLayout
      {...layout}
      stickyButtonPropsOuter={{ children: formatMessage(label), onPress: submit, ...button }}
    >
      {loading ? (
        <Loading />
      ) : (
        <InfoScreenWithOrderedList
          imageContainer={<HandWritingImage />}
          titleText={formatMessage({ id: 'DQzCdF', defaultMessage: 'Important to note' })}
          listItems={[
            formatMessage({ id: 'K3rQhO', defaultMessage: 'Our Ethereum Vaults are different to our Bitcoin Vaults.' }),
            formatMessage({
              id: 'zbJ1Ie',
              defaultMessage: 'There is no vault password, your FaceID will be required to confirm transactions.',
            }),
            formatMessage({
              id: 'h2fg24',
              defaultMessage:
                'If you lose or change your mobile device, delete the Corvane app or if otherwise necessary for technical reasons you’ll need to use your paper backup to restore your vault to access your ether.',
            }),
          ]}
        />
      )}
    </CreateVaultLayout>
  );
}
