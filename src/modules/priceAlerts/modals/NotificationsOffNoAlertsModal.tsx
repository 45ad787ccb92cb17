import { useIntl } from 'react-intl';
import { BasicModal } from '@/services/modals/BasicModal';
import { useNotificationsOffNoAlertsModal } from '@/services/priceAlerts/useNotificationsOffModals';

export function NotificationsOffNoAlertsModal() {
  const { formatMessage } = useIntl();
  const { isNotificationsOffNoAlertsModalVisible, closeNotificationsOffNoAlertsModal, onOpenSettingsBtnPress } =
    useNotificationsOffNoAlertsModal();
  return (
    <BasicModal
      isVisible={isNotificationsOffNoAlertsModalVisible}
      onDismiss={closeNotificationsOffNoAlertsModal}
      title={formatMessage({ id: 'difj9Z', defaultMessage: 'Enable Notifications' })}
      body={formatMessage({
        id: 'oLSZLE',
        defaultMessage: 'Before you can set an alert you need to turn on notifications for the Corvane app.',
      })}
      primaryButtonLabel={formatMessage({ id: '9GvlpZ', defaultMessage: 'Open Settings' })}
      onPrimaryButtonPress={onOpenSettingsBtnPress}
    />
  );
}
