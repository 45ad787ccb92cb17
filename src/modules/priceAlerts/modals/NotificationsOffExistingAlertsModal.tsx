import { useIntl } from 'react-intl';
import { BasicModal } from '@/services/modals/BasicModal';
import { useNotificationsOffExistingAlertsModal } from '@/services/priceAlerts/useNotificationsOffModals';

export function NotificationsOffExistingAlertsModal() {
  const { formatMessage } = useIntl();
  const {
    isNotificationsOffExistingAlertsModalVisible,
    closeNotificationsOffExistingAlertsModal,
    onOpenSettingsBtnPress,
  } = useNotificationsOffExistingAlertsModal();
  return (
    <BasicModal
      isVisible={isNotificationsOffExistingAlertsModalVisible}
      onDismiss={closeNotificationsOffExistingAlertsModal}
      title={formatMessage({ id: 'difj9Z', defaultMessage: 'Enable Notifications' })}
      body={formatMessage({
        id: 'rd1kUx',
        defaultMessage:
          "You need to enable notifications for the Corvane app, otherwise we won't be able to alert you when your price alerts trigger.",
      })}
      primaryButtonLabel={formatMessage({ id: '9GvlpZ', defaultMessage: 'Open Settings' })}
      onPrimaryButtonPress={onOpenSettingsBtnPress}
    />
  );
}
