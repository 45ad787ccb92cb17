import { useIntl } from 'react-intl';
import { useToggleDeletePriceAlertModalMutation } from '@/graphql/generated/modals';
import { useRemoveUserPriceAlertMutation } from '@/graphql/generated/prices';
import { InvariantError } from '@/services/errorHandling/InvariantError';
import { useErrorHandling } from '@/services/errorHandling/useErrorHandling';
import { useModalsState } from '@/services/modals/useModalsState';
import { useNotifications } from '@/services/notifications/useNotifications';

export function useDeletePriceAlertModal() {
  const { formatMessage } = useIntl();
  const notifications = useNotifications();
  const handleErrors = useErrorHandling();
  const { isOpened = false, priceAlertId } = useModalsState()?.deletePriceAlertModal ?? {};
  const [toggle] = useToggleDeletePriceAlertModalMutation();
  const [removeAlert, { loading }] = useRemoveUserPriceAlertMutation();

  const closeDeletePriceAlertModal = () => toggle({ variables: { isOpened: false, priceAlertId: null } });
  return {
    isDeletePriceAlertModalVisible: isOpened,
    loading,
    openDeletePriceAlertModal: (id: string) => toggle({ variables: { isOpened: true, priceAlertId: id } }),
    closeDeletePriceAlertModal,
    onDeleteBtnPress: () =>
      handleErrors(async () => {
        if (!priceAlertId) return;
        const { data } = await removeAlert({ variables: { input: { ids: [priceAlertId] } } });
        if (!data?.removeUserPriceAlert) throw new InvariantError('The alert is still there.');
        closeDeletePriceAlertModal();
        notifications.success(formatMessage({ id: 'vWx09n', defaultMessage: 'Price alert deleted' }));
      }),
  };
}
