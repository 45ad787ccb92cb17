import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { useUpdate3DSecureMutation } from '@/graphql/generated/cards';
import { InvariantError } from '@/services/errorHandling/InvariantError';
import { useErrorHandling } from '@/services/errorHandling/useErrorHandling';
import { useNotifications } from '@/services/notifications/useNotifications';

export function useChangeCardPassword() {
  const { formatMessage } = useIntl();
  const { isFocused, navigate } = useNavigation();
  const notifications = useNotifications();
  const handleErrors = useErrorHandling();
  const [update3DSecure] = useUpdate3DSecureMutation();
  return (cardId: string, threeDSecure: string) =>
    handleErrors(async () => {
      notifications.info(formatMessage({ id: '+ql3sJ', defaultMessage: 'We are updating your card' }), {
        duration: 3000,
      });
      const { data } = await update3DSecure({ variables: { cardId, threeDSecure } });
      if (!data?.update3DSecure) throw new InvariantError('The card kept its password.');
      notifications.success(formatMessage({ id: 'jCy9dv', defaultMessage: 'Card Password updated successfully' }));
      if (isFocused()) navigate('CardsDashboard');
    });
}
