import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { useNotifications } from '@/services/notifications/useNotifications';

/** Tells that a vault's payment is on its way, and leaves. */
export function usePaymentSent() {
  const { formatMessage } = useIntl();
  const client = useApolloClient();
  const { navigate } = useNavigation();
  const notifications = useNotifications();
  return (description: string) => {
    notifications.success(formatMessage({ id: 'QglfN+', defaultMessage: 'Transaction successful.' }), { description });
    // Balances and lists that are open show it at once: who misses a payment there might send it again.
    client.refetchQueries({ include: 'active' });
    navigate('Hub', { screen: 'Wealth' });
  };
}
