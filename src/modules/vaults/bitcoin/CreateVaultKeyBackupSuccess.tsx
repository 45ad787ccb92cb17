import { useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import {
  PaperBackupBitcoinConfirmedImageDe,
  PaperBackupBitcoinConfirmedImageEn,
} from '@kit/illustrations/sampleSheets/PaperBackupBitcoinConfirmedImage';
import { SheetStep } from '../components/infoSteps';

export function CreateVaultKeyBackupSuccess() {
  const { formatMessage, locale } = useIntl();
  return (
    <SheetStep
      screenEvent={EventNames.WALLET_BTC_CREATE_KEY_BACKUP_SUCCESS_SCREEN}
      imageComponent={locale === 'en' ? <PaperBackupBitcoinConfirmedImageEn /> : <PaperBackupBitcoinConfirmedImageDe />}
      titleText={formatMessage({ id: 'rFQjci', defaultMessage: 'Your vault is backed up.' })}
      bodyText={formatMessage({
        id: 'mDhKzJ',
        defaultMessage:
          'Please store your paper backup in a secure place, to always be able to restore your vault in case you lose access to it. The paper backup should look like this:',
      })}
    />
  );
}
