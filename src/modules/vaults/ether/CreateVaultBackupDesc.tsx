import { useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import {
  PaperBackupEthereumImageDe,
  PaperBackupEthereumImageEn,
} from '@kit/illustrations/sampleSheets/PaperBackupEthereumImage';
import { SheetStep } from '../components/infoSteps';

export function CreateVaultBackupDesc() {
  const { formatMessage, locale } = useIntl();
  return (
    <SheetStep
      screenEvent={EventNames.WALLET_ETH_CREATE_PAPER_BACKUP_INFO_SCREEN}
      imageComponent={locale === 'en' ? <PaperBackupEthereumImageEn /> : <PaperBackupEthereumImageDe />}
      titleText={formatMessage({ id: 'pwqZX3', defaultMessage: 'What a paper backup looks like' })}
      bodyText={formatMessage({
        id: '+IiSBr',
        defaultMessage:
          'Your paper backup consists of a seed phrase made up of 12 random words. Write them down in the order they appear. At the end, you will have something like this:',
      })}
    />
  );
}
