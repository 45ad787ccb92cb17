import { useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import {
  PaperBackupBitcoinImageDe,
  PaperBackupBitcoinImageEn,
} from '@kit/illustrations/sampleSheets/PaperBackupBitcoinImage';
import { SheetStep } from '../components/infoSteps';

export function CreateVaultBackupDesc() {
  const { formatMessage, locale } = useIntl();
  return (
    <SheetStep
      screenEvent={EventNames.WALLET_BTC_CREATE_PAPER_BACKUP_SECOND_INFO_SCREEN}
      imageComponent={locale === 'en' ? <PaperBackupBitcoinImageEn /> : <PaperBackupBitcoinImageDe />}
      titleText={formatMessage({ id: 'M08zBl', defaultMessage: 'We’re making something like this:' })}
      bodyText={formatMessage({
        id: 'QBo1RG',
        defaultMessage:
          'The main key and backup key are mnemonic phrases (a string of 12 words). We’ll generate and record these next. At the end you’ll have something similiar to what is shown below:',
      })}
    />
  );
}
