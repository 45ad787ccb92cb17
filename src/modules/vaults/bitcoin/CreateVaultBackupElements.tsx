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
      titleText={formatMessage({ id: 'EU44VP', defaultMessage: 'A paper backup consists of 3 elements.' })}
      bodyText={formatMessage(
        { id: 'oCWmi+', defaultMessage: 'Your {mainKey}, your {backupKey}, and your {vaultPassword}.' },
        {
          mainKey: formatMessage({ id: 'Ut8tJs', defaultMessage: 'main key' }),
          backupKey: formatMessage({ id: 'WHExDm', defaultMessage: 'backup key' }),
          vaultPassword: formatMessage({ id: 'Qs+4Kn', defaultMessage: 'Vault password' }),
        },
      )}
    />
  );
}
