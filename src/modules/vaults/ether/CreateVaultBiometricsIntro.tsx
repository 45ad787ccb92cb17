import { useIntl } from 'react-intl';
import { FingerprintImage } from '@kit/illustrations/FingerprintImage';
import { CenteredStep } from '../components/infoSteps';

export function CreateVaultBiometricsIntro() {
  const { formatMessage } = useIntl();
  return (
    <CenteredStep
      imageComponent={<FingerprintImage />}
      titleText={formatMessage({ id: 'ezSM1t', defaultMessage: 'Last but not least, your biometrics.' })}
      bodyText={formatMessage({
        id: 'f7BDMh',
        defaultMessage: 'Biometrics are mandatory for our Ethereum vaults to confirm transactions.',
      })}
    />
  );
}
