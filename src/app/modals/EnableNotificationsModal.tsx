import { useIntl } from 'react-intl';
import { useToggleNotificationsModalMutation } from '@/graphql/generated/modals';
import { BasicModal } from '@/services/modals/BasicModal';
import { useModalsState } from '@/services/modals/useModalsState';

export function EnableNotificationsModal() {
  const { formatMessage } = useIntl();
  const [toggle] = useToggleNotificationsModalMutation();
  const close = () => toggle({ variables: { isOpened: false } });
  return (
    <BasicModal
      isVisible={useModalsState()?.isNotificationsModalOpen ?? false}
      onDismiss={close}
      title={formatMessage({ id: 'difj9Z', defaultMessage: 'Enable Notifications' })}
      body={formatMessage({
        id: 'hhYGMw',
        defaultMessage: 'Please go to your devices `Settings > Notifications > Corvane` to enable notifications.',
      })}
      primaryButtonLabel={formatMessage({ id: 'gZlFBP', defaultMessage: 'Okay' })}
      onPrimaryButtonPress={close}
    />
  );
}
