import { useIntl } from 'react-intl';
import { BasicModal } from '@/services/modals/BasicModal';
import { useTurningOffNotificationsModal } from '@/services/priceAlerts/useTurningOffNotificationsModal';

export function TurningOffNotificationsModal() {
  const { formatMessage } = useIntl();
  const {
    isTurningOffNotificationsModalVisible,
    loading,
    closeTurningOffNotificationsModalModal,
    onCancelBtnPress,
    onTurnOffBtnPress,
  } = useTurningOffNotificationsModal();
  return (
    <BasicModal
      isVisible={isTurningOffNotificationsModalVisible}
      onDismiss={closeTurningOffNotificationsModalModal}
      title={formatMessage({ id: 'Qo0O1C', defaultMessage: 'Turn Off Price Alerts' })}
      body={formatMessage({
        id: 'TiynKl',
        defaultMessage: 'This action will delete your existing alerts and disable the creation of new alerts.',
      })}
      secondaryButtonLabel={formatMessage({ id: '47FYwb', defaultMessage: 'Cancel' })}
      onSecondaryButtonPress={onCancelBtnPress}
      primaryButtonLabel={formatMessage({ id: '9mUEeY', defaultMessage: 'Turn Off' })}
      onPrimaryButtonPress={onTurnOffBtnPress}
      isPrimaryButtonLoading={loading}
    />
  );
}
