import { useApolloClient } from '@apollo/client/react';
import { useIntl } from 'react-intl';
import { useToggleDeletePriceAlertModalMutation } from '@/graphql/generated/modals';
import { GetAllUserPriceAlertsDocument, useRemoveUserPriceAlertMutation } from '@/graphql/generated/prices';
import { useModalsState } from '@/services/modals/useModalsState';
import { useNotifications } from '@/services/notifications/useNotifications';
import { useChange } from '@/services/submit/useChange';

export function useDeletePriceAlertModal() {
  const { formatMessage } = useIntl();
  const client = useApolloClient();
  const notifications = useNotifications();
  const { isOpened = false, priceAlertId } = useModalsState()?.deletePriceAlertModal ?? {};
  const [toggle] = useToggleDeletePriceAlertModalMutation();
  const [removeAlert] = useRemoveUserPriceAlertMutation();
  const { change, isChanging } = useChange({
    fetch: async () => {
      const { data } = await client.query({ query: GetAllUserPriceAlertsDocument, fetchPolicy: 'network-only' });
      return data?.getUserPriceAlerts ?? [];
    },
    isMade: (alerts, removedId: string) => alerts.every(({ id }) => id !== removedId),
    send: (id) => removeAlert({ variables: { input: { ids: [id] } } }),
  });

  const closeDeletePriceAlertModal = () => toggle({ variables: { isOpened: false, priceAlertId: null } });
  return {
    isDeletePriceAlertModalVisible: isOpened,
    loading: isChanging,
    openDeletePriceAlertModal: (id: string) => toggle({ variables: { isOpened: true, priceAlertId: id } }),
    closeDeletePriceAlertModal,
    onDeleteBtnPress: async () => {
      if (!priceAlertId || !(await change(priceAlertId))) return;
      closeDeletePriceAlertModal();
      notifications.success(formatMessage({ id: 'vWx09n', defaultMessage: 'Price alert deleted' }));
    },
  };
}
