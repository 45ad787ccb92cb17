import { useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import {
  PaperBackupEthereumConfirmedDe,
  PaperBackupEthereumConfirmedEn,
} from '@kit/illustrations/sampleSheets/PaperBackupEthereumConfirmed';
import { SheetStep } from '../components/infoSteps';

export function CreateVaultKeySuccess() {
  const { formatMessage, locale } = useIntl();
  return (
    <SheetStep
      screenEvent={EventNames.WALLET_ETH_CREATE_PAPER_BACKUP_MAIN_KEY_DONE_SCREEN}
      imageComponent={locale === 'en' ? <PaperBackupEthereumConfirmedEn /> : <PaperBackupEthereumConfirmedDe />}
      titleText={formatMessage({ id: 'rFQjci', defaultMessage: 'Your vault is backed up.' })}
      bodyText={formatMessage({
        id: 'mDhKzJ',
        defaultMessage:
          'Please store your paper backup in a secure place, to always be able to restore your vault in case you lose access to it. The paper backup should look like this:',
      })}
    />
  );
}
