import { useIntl } from 'react-intl';
import { BasicModal } from '@/services/modals/BasicModal';
import { useDeletePriceAlertModal } from './useDeletePriceAlertModal';

export function DeletePriceAlertModal() {
  const { formatMessage } = useIntl();
  const { isDeletePriceAlertModalVisible, loading, closeDeletePriceAlertModal, onDeleteBtnPress } =
    useDeletePriceAlertModal();
  return (
    <BasicModal
      isVisible={isDeletePriceAlertModalVisible}
      onDismiss={closeDeletePriceAlertModal}
      title={formatMessage({ id: 'GF3uBL', defaultMessage: 'Delete Price Alert' })}
      body={formatMessage({ id: 'H/hQlk', defaultMessage: 'Are you sure you want to delete this price alert?' })}
      secondaryButtonLabel={formatMessage({ id: '47FYwb', defaultMessage: 'Cancel' })}
      onSecondaryButtonPress={closeDeletePriceAlertModal}
      primaryButtonLabel={formatMessage({ id: 'K3r6DQ', defaultMessage: 'Delete' })}
      onPrimaryButtonPress={onDeleteBtnPress}
      isPrimaryButtonLoading={loading}
    />
  );
}
