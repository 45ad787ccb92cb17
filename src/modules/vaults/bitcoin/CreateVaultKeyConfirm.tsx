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
      titleText={formatMessage({ id: 'x', defaultMessage: 'Great work!' })}
      bodyText={
        keyType === 'main'
          ? formatMessage({ id: 'x', defaultMessage: 'Your main key is backed up.' })
          : formatMessage({ id: 'x', defaultMessage: 'Your backup key is backed up.' })
      }
    />
  );
}
