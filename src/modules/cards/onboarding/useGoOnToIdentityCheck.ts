import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { useNotifications } from '@/services/notifications/useNotifications';

/** Once the phone number and the e-mail address are verified, only the identity is missing. */
export function useGoOnToIdentityCheck() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const notifications = useNotifications();
  return () => {
    notifications.successV2(
      formatMessage({
        id: 'Rejjek',
        defaultMessage: 'Almost done! Let’s now verify your identity so can start trading and create a card.',
      }),
    );
    navigate('VerifyAccountScreen');
  };
}
