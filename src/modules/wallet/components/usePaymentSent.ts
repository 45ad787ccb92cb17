import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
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
  const { navigate } = useNavigation();
  const notifications = useNotifications();
  return ({ description, isTold, title }: SentPayment) => {
    const usualTitle = formatMessage({ id: 'QglfN+', defaultMessage: 'Transaction successful.' });
    if (!isTold) notifications.success(title ?? usualTitle, { description });
    navigate('Hub', { screen: 'Wealth' });
  };
}
