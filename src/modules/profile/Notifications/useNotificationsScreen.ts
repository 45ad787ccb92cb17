import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { EventNames } from '@corvane/constants/events';
import {
  UserNotificationsConfigMapDocument,
  type UserNotificationsConfigMapQuery,
  useUpdateDisabledNotificationsMutation,
  useUserNotificationsConfigMapQuery,
} from '@/graphql/generated/device';
import { useToggleNotificationsModalMutation } from '@/graphql/generated/modals';
import { useTurningOffNotificationsModal } from '@/services/priceAlerts/useTurningOffNotificationsModal';
import { isPushNotificationsAllowed } from '@/services/push/pushNotifications';
import { useChange } from '@/services/submit/useChange';
import { identify, track } from '@/services/telemetry/analytics';

const query = UserNotificationsConfigMapDocument;

type PushKey = 'transaction' | 'marketing' | 'globalBtcPriceAlert' | 'globalEthPriceAlert' | 'userPriceAlerts';
export type NotificationSetting = 'emailNotificationsConfigMap.marketing' | `pushNotificationsConfigMap.${PushKey}`;

const traits: Partial<Record<NotificationSetting, string>> = {
  'pushNotificationsConfigMap.marketing': 'marketingPushNotification',
  'emailNotificationsConfigMap.marketing': 'marketing',
};

/** They show off while the phone forbids notifications. */
const silenced: NotificationSetting[] = [
  'pushNotificationsConfigMap.transaction',
  'pushNotificationsConfigMap.marketing',
];

const useIsPushDenied = () => {
  const [isDenied, setIsDenied] = useState(false);
  useEffect(() => {
    isPushNotificationsAllowed().then(
      (allowed) => setIsDenied(!allowed),
      () => {},
    );
  }, []);
  return isDenied;
};

export function useNotificationsScreen() {
  const { data, loading, error } = useUserNotificationsConfigMapQuery({ fetchPolicy: 'cache-and-network' });
  return { loading: loading && !data, error: data ? undefined : error, isDenied: useIsPushDenied() };
}

type User = UserNotificationsConfigMapQuery['user'];

const valueOf = (user: NonNullable<User>, path: NotificationSetting) => {
  const [map, key] = path.split('.') as ['pushNotificationsConfigMap', PushKey];
  return user[map]?.[key] ?? false;
};

/** One switch: what the server holds, and its change. */
export function useNotificationSwitch(path: NotificationSetting, isDenied: boolean) {
  const client = useApolloClient();
  const { data } = useUserNotificationsConfigMapQuery({ fetchPolicy: 'cache-only' }); // the screen fetches
  const [openNotificationsModal] = useToggleNotificationsModalMutation({ variables: { isOpened: true } });
  const { openTurningOffNotificationsModal } = useTurningOffNotificationsModal();
  const [update] = useUpdateDisabledNotificationsMutation();

  /** Sends both maps whole, as the cache has them with all that is under way, and one value changed. */
  const send = async (value: boolean) => {
    const user = client.readQuery({ query }, true)?.user;
    if (!user) return undefined;
    const { __typename: _email, ...emailNotificationsConfigMap } = user.emailNotificationsConfigMap ?? {};
    const { __typename: _push, ...pushNotificationsConfigMap } = user.pushNotificationsConfigMap ?? {};
    const input = { emailNotificationsConfigMap, pushNotificationsConfigMap };
    const [map, key] = path.split('.') as ['pushNotificationsConfigMap', PushKey];
    input[map] = { ...input[map], [key]: value };
    const answer = await update({
      variables: { updateNotificationsInput: input },
      optimisticResponse: { updateDisabledNotifications: true },
      refetchQueries: [{ query }],
      update: (cache, { data: news }) =>
        cache.updateQuery({ query }, (known) => {
          if (!known?.user || !news?.updateDisabledNotifications) return known;
          const { user: current } = known;
          return {
            user: {
              ...current,
              emailNotificationsConfigMap: {
                ...current.emailNotificationsConfigMap,
                ...input.emailNotificationsConfigMap,
              },
              pushNotificationsConfigMap: {
                ...current.pushNotificationsConfigMap,
                ...input.pushNotificationsConfigMap,
              },
            },
          };
        }),
    });
    return answer.data?.updateDisabledNotifications;
  };
  const { change } = useChange({
    fetch: async () => (await client.query({ query, fetchPolicy: 'network-only' })).data?.user,
    isMade: (user, value: boolean) => Boolean(user && valueOf(user, path) === value),
    send,
  });

  /** What the server holds; nobody knows before it has answered. */
  const isStored = data?.user ? valueOf(data.user, path) : undefined;
  const onToggle = async () => {
    const leadsToSettings = isDenied && Platform.OS === 'ios' && path.startsWith('push');
    if (isStored && path === 'pushNotificationsConfigMap.userPriceAlerts') return openTurningOffNotificationsModal();
    if (!isStored && leadsToSettings) return openNotificationsModal();
    const trait = traits[path];
    if ((await change(!isStored)) && data?.user && trait) identify(data.user.id, { [trait]: !isStored });
    return track(EventNames.ACCOUNTS_NOTIFICATIONS_STATUS);
  };
  return { isOn: isStored && !(isDenied && silenced.includes(path)), onToggle };
}
