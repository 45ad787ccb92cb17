import { useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import {
  PaperBackupBitcoinPasswordImageDe,
  PaperBackupBitcoinPasswordImageEn,
} from '@kit/illustrations/sampleSheets/PaperBackupBitcoinPasswordImage';
import { SheetStep } from '../components/infoSteps';

export function CreateVaultPasswordCheck() {
  const { formatMessage, locale } = useIntl();
  return (
    <SheetStep
      screenEvent={EventNames.WALLET_BTC_CREATE_PASSWORD_CHECK_SCREEN}
      imageComponent={locale === 'en' ? <PaperBackupBitcoinPasswordImageEn /> : <PaperBackupBitcoinPasswordImageDe />}
      titleText={formatMessage({ id: 'luE7TY', defaultMessage: 'We recommend writing this down somewhere safe.' })}
    />
  );
}
