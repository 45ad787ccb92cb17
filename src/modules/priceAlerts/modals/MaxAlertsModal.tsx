import { useIntl } from 'react-intl';
import { BasicModal } from '@/services/modals/BasicModal';
import { useMaxAlertsModal } from './useMaxAlertsModal';

export function MaxAlertsModal() {
  const { formatMessage } = useIntl();
  const { isMaxAlertsModalVisible, closeMaxAlertsModal } = useMaxAlertsModal();
  return (
    <BasicModal
      isVisible={isMaxAlertsModalVisible}
      onDismiss={closeMaxAlertsModal}
      title={formatMessage({ id: 'a1fjla', defaultMessage: 'Maximum Reached' })}
      body={formatMessage({
        id: 'T0pq/B',
        defaultMessage: 'You’ve reached the maximum amount of alerts (10 alerts).',
      })}
      primaryButtonLabel={formatMessage({ id: 'rbrahO', defaultMessage: 'Close' })}
      onPrimaryButtonPress={closeMaxAlertsModal}
    />
  );
}
