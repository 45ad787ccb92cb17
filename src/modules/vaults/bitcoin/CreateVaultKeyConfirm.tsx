import { useIntl } from 'react-intl';
import { GreatWorkImage } from '@kit/illustrations/GreatWorkImage';
import { CenteredStep } from '../components/infoSteps';
import { useKeypair } from './useKeypair';

export function CreateVaultKeyConfirm() {
  const { formatMessage } = useIntl();
  const { keyType, events } = useKeypair();
  return (
    <CenteredStep
      screenEvent={events.done}
      imageComponent={<GreatWorkImage />}
      titleText={formatMessage({ id: 'i9Rekx', defaultMessage: 'Great work!' })}
      bodyText={
        keyType === 'main'
          ? formatMessage({ id: 'T9+xQ9', defaultMessage: 'Your main key is backed up.' })
          : formatMessage({ id: 'UiJNkA', defaultMessage: 'Your backup key is backed up.' })
      }
    />
  );
}
