import { useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import { WalletLockImage } from '@kit/illustrations/WalletLockImage';
import { CenteredStep } from '../components/infoSteps';

export function CreateVaultPassword() {
  const { formatMessage } = useIntl();
  return (
    <CenteredStep
      screenEvent={EventNames.WALLET_BTC_CREATE_PASSWORD_SCREEN}
      imageComponent={<WalletLockImage />}
      titleText={formatMessage({ id: '0AfVQQ', defaultMessage: 'Finally, your vault password.' })}
      bodyText={formatMessage({
        id: 'aN80ly',
        defaultMessage: 'This will be used every time you confirm an outgoing transaction.',
      })}
    />
  );
}
