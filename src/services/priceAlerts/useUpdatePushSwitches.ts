import type { PushNotificationsConfigMapInput } from '@/graphql/generated/inputs';
import { useUpdateDisabledNotificationsMutation } from '@/graphql/generated/device';
import { InvariantError } from '@/services/errorHandling/InvariantError';

type User = { __typename?: 'User'; id: string } | null | undefined;

/** Changes the given push switches of the user. All who read them show the change at once, and take it back if it fails. */
export function useUpdatePushSwitches() {
  const [update] = useUpdateDisabledNotificationsMutation();
  return async (user: User, pushNotificationsConfigMap: PushNotificationsConfigMapInput) => {
    const { data } = await update({
      variables: { updateNotificationsInput: { pushNotificationsConfigMap } },
      optimisticResponse: { updateDisabledNotifications: true },
      update: (cache, answer) => {
        if (!user || !answer.data?.updateDisabledNotifications) return;
        cache.modify({
          id: cache.identify(user),
          fields: { pushNotificationsConfigMap: (known) => ({ ...known, ...pushNotificationsConfigMap }) },
        });
      },
    });
    if (!data?.updateDisabledNotifications) throw new InvariantError('The switches are as they were.');
  };
}
