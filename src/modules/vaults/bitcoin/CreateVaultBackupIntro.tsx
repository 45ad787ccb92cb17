import { useIntl } from 'react-intl';
import { EventNames } from '@corvane/constants/events';
import { HandWritingImage } from '@kit/illustrations/HandWritingImage';
import { CenteredStep } from '../components/infoSteps';

export function CreateVaultBackupIntro() {
  const { formatMessage } = useIntl();
  return (
    <CenteredStep
      screenEvent={EventNames.WALLET_BTC_CREATE_NO_WORRY_SCREEN}
      imageComponent={<HandWritingImage />}
      titleText={formatMessage({ id: 'OwK9rk', defaultMessage: 'Have your pen at the ready.' })}
      bodyText={formatMessage({
        id: 'BShvOI',
        defaultMessage:
          "Together we're going to make a paper backup. This is a great way to ensure you always have access to your bitcoin.",
      })}
    />
  );
}
