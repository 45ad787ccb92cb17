import { useIntl } from 'react-intl';
import {
  PaperBackupBitcoinBackupKeyImageDe,
  PaperBackupBitcoinBackupKeyImageEn,
} from '@kit/illustrations/sampleSheets/PaperBackupBitcoinBackupKeyImage';
import { SheetStep } from '../components/infoSteps';

export function CreateVaultKeyBackupInfo() {
  const { formatMessage, locale } = useIntl();
  return (
    <SheetStep
      imageComponent={locale === 'en' ? <PaperBackupBitcoinBackupKeyImageEn /> : <PaperBackupBitcoinBackupKeyImageDe />}
      titleText={formatMessage({ id: 'rrBNVa', defaultMessage: 'Now let’s write down your backup key.' })}
    />
  );
}
