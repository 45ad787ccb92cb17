import { useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import { CheckListImage } from '@kit/illustrations/CheckListImage';
import { ConsentStep } from '../components/infoSteps';

export function CreateVaultReminder() {
  const { formatMessage } = useIntl();
  return (
    <ConsentStep
      screenEvent={EventNames.WALLET_ETH_CREATE_PAPER_BACKUP_MAIN_KEY_REMINDER_SCREEN}
      imageComponent={<CheckListImage />}
      titleText={formatMessage({ id: 'QCla8l', defaultMessage: 'Last reminder.' })}
      bodyText={formatMessage({ id: 'wYbTN0', defaultMessage: 'No backup, no Ether.' })}
      firstLabel={formatMessage({
        id: 't/By4p',
        defaultMessage: 'I understand if I lose my paper backup, I’ll lose access to my vault and any ether in it.',
      })}
    />
  );
}
