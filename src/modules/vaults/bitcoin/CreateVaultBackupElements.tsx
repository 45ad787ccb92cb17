import { useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import { HandPaperBackupImage } from '@kit/illustrations/HandPaperBackupImage';
import { CenteredStep } from '../components/infoSteps';

export function CreateVaultBackupElements() {
  const { formatMessage } = useIntl();
  return (
    <CenteredStep
      screenEvent={EventNames.WALLET_BTC_CREATE_PAPER_BACKUP_INFO_SCREEN}
      imageComponent={<HandPaperBackupImage />}
      titleText={formatMessage({ id: 'x', defaultMessage: 'A paper backup consists of 3 elements.' })}
      bodyText={formatMessage(
        { id: 'x', defaultMessage: 'Your {mainKey}, your {backupKey}, and your {vaultPassword}.' },
        {
          mainKey: formatMessage({ id: 'x', defaultMessage: 'main key' }),
          backupKey: formatMessage({ id: 'x', defaultMessage: 'backup key' }),
          vaultPassword: formatMessage({ id: 'x', defaultMessage: 'Vault password' }),
        },
      )}
    />
  );
}
