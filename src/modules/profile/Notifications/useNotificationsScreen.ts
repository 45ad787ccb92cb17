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
import { useRetry } from '@/services/graphql/useRetry';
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

/** Only iOS keeps silent about a missing permission; Android shows what the customer has turned off there. */
const useIsSilenced = () => {
  const [isSilenced, setIsSilenced] = useState(false);
  useEffect(() => {
    if (Platform.OS === 'ios')
      isPushNotificationsAllowed().then(
        (allowed) => setIsSilenced(!allowed),
        () => {},
      );
  }, []);
  return isSilenced;
};

export function useNotificationsScreen() {
  const settings = useUserNotificationsConfigMapQuery({ fetchPolicy: 'cache-and-network' });
  const { data, loading, error } = settings;
  useRetry(settings);
  const isSilenced = useIsSilenced();
  return { loading: loading && !data, error: data ? undefined : error, isSilenced };
}

type User = UserNotificationsConfigMapQuery['user'];

const valueOf = (user: NonNullable<User>, path: NotificationSetting) => {
  const [map, key] = path.split('.') as ['pushNotificationsConfigMap', PushKey];
  return user[map]?.[key] ?? false;
};

/** One switch: what the server holds, and its change. */
export function useNotificationSwitch(path: NotificationSetting, isSilenced: boolean) {
  const client = useApolloClient();
  const { data } = useUserNotificationsConfigMapQuery();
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

  // Nobody knows before the server has answered.
  const isOn = data?.user ? valueOf(data.user, path) : undefined;
  const onToggle = async () => {
    if (isOn && path === 'pushNotificationsConfigMap.userPriceAlerts') return openTurningOffNotificationsModal();
    if (!isOn && path.startsWith('push') && isSilenced) return openNotificationsModal();
    const trait = traits[path];
    if ((await change(!isOn)) && data?.user && trait) identify(data.user.id, { [trait]: !isOn });
    return track(EventNames.ACCOUNTS_NOTIFICATIONS_STATUS);
  };
  return { isOn, onToggle };
}
