import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { refreshScreens } from '@/services/graphql/refreshScreens';
import { useNotifications } from '@/services/notifications/useNotifications';

type SentPayment = {
  description: string;
  /** The customer was elsewhere and knows already: said twice, it would sound like two payments. */
  isTold: boolean;
  title?: string;
};

/** Tells that a vault's payment is on its way, and leaves. */
export function usePaymentSent() {
  const { formatMessage } = useIntl();
  const client = useApolloClient();
  const { navigate } = useNavigation();
  const notifications = useNotifications();
  return ({ description, isTold, title }: SentPayment) => {
    const usualTitle = formatMessage({ id: 'QglfN+', defaultMessage: 'Transaction successful.' });
    if (!isTold) notifications.success(title ?? usualTitle, { description });
    // Balances and lists that are open show it at once: who misses a payment there might send it again.
    refreshScreens(client);
    navigate('Hub', { screen: 'Wealth' });
  };
}
