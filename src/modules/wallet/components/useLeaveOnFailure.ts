import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNotifications } from '@/services/notifications/useNotifications';

/** Closes the page with the failure's message, as nothing can be sent without a price and a balance. */
export function useLeaveOnFailure(message: string | undefined) {
  const { goBack } = useNavigation();
  const notifications = useNotifications();
  const leave = useEffectEvent((reason: string) => {
    notifications.error(reason);
    goBack();
  });
  useEffect(() => {
    if (message !== undefined) leave(message);
  }, [message]);
}
