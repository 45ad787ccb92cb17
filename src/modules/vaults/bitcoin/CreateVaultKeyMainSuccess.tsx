import { useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import {
  PaperBackupBitcoinMainKeyImageDe,
  PaperBackupBitcoinMainKeyImageEn,
} from '@kit/illustrations/sampleSheets/PaperBackupBitcoinMainKeyImage';
import { SheetStep } from '../components/infoSteps';

export function CreateVaultKeyMainSuccess() {
  const { formatMessage, locale } = useIntl();
  return (
    <SheetStep
      screenEvent={EventNames.WALLET_BTC_CREATE_PAPER_BACKUP_MAIN_KEY_SUMMARY_SCREEN}
      imageComponent={locale === 'en' ? <PaperBackupBitcoinMainKeyImageEn /> : <PaperBackupBitcoinMainKeyImageDe />}
      titleText={formatMessage({ id: 'hLqkzB', defaultMessage: 'You should have something like this:' })}
    />
  );
}
