import { useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import { GreatWorkImage } from '@kit/illustrations/GreatWorkImage';
import { CenteredStep } from '../components/infoSteps';

export function CreateVaultPasswordSuccess() {
  const { formatMessage } = useIntl();
  return (
    <CenteredStep
      screenEvent={EventNames.WALLET_BTC_CREATE_PASSWORD_SUCCESS_SCREEN}
      imageComponent={<GreatWorkImage />}
      titleText={formatMessage({ id: 'i9Rekx', defaultMessage: 'Great work!' })}
      bodyText={formatMessage({ id: 'RxZ8yv', defaultMessage: 'Your vault password is set.' })}
    />
  );
}
