import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { EventNames } from '@corvane/constants/events';
import { useAppState } from '@corvane/utils/useAppState';
import {
  UserNotificationsConfigMapDocument,
  type UserNotificationsConfigMapQuery,
  useUpdateDisabledNotificationsMutation,
  useUserNotificationsConfigMapQuery,
} from '@/graphql/generated/device';
import { useToggleNotificationsModalMutation } from '@/graphql/generated/modals';
import { useTurningOffNotificationsModal } from '@/services/priceAlerts/useTurningOffNotificationsModal';
import { isPushNotificationsAllowed } from '@/services/push/pushNotifications';
import { sessionOf } from '@/services/session/sessionOf';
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

/** Reads it again after each absence: the phone's settings are elsewhere. */
const useIsPushDenied = () => {
  const { additionalState } = useAppState();
  const [isDenied, setIsDenied] = useState(false);
  useEffect(() => {
    isPushNotificationsAllowed().then(
      (allowed) => setIsDenied(!allowed),
      () => {},
    );
  }, [additionalState]);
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

/** Each change sends all settings, so it must know what the one before has made. */
let lastChange: Promise<unknown> = Promise.resolve();
const inTurn = (change: () => Promise<unknown>) => (lastChange = lastChange.then(change));

/** One switch: what the server holds, and its change. */
export function useNotificationSwitch(path: NotificationSetting, isDenied: boolean) {
  const client = useApolloClient();
  const { data } = useUserNotificationsConfigMapQuery({ fetchPolicy: 'cache-only' }); // the screen fetches
  const [openNotificationsModal] = useToggleNotificationsModalMutation({ variables: { isOpened: true } });
  const { openTurningOffNotificationsModal } = useTurningOffNotificationsModal();
  const [update] = useUpdateDisabledNotificationsMutation();
  const [pressed, setPressed] = useState<{ isOn: boolean }>();

  const fetch = async () => (await client.query({ query, fetchPolicy: 'network-only' })).data?.user;
  const { change } = useChange({
    looksFirst: true,
    fetch,
    isMade: (user, value: boolean) => Boolean(user && valueOf(user, path) === value),
    /** Both maps whole, as the server has them, with one value changed. */
    send: async (value, user) => {
      const { __typename: _email, ...emailNotificationsConfigMap } = user?.emailNotificationsConfigMap ?? {};
      const { __typename: _push, ...pushNotificationsConfigMap } = user?.pushNotificationsConfigMap ?? {};
      const input = { emailNotificationsConfigMap, pushNotificationsConfigMap };
      const [map, key] = path.split('.') as ['pushNotificationsConfigMap', PushKey];
      input[map] = { ...input[map], [key]: value };
      await update({ variables: { updateNotificationsInput: input } });
      // Only what is known changes: after a logout nothing is, and one switch alone would be no answer for the page.
      client.cache.updateQuery({ query }, (known) =>
        known?.user?.[map] ? { user: { ...known.user, [map]: { ...known.user[map], [key]: value } } } : known,
      );
      await fetch().catch(() => {});
    },
  });

  /** Nobody knows what the server holds before it has answered. The switch itself moves at once. */
  const isStored = data?.user ? (pressed?.isOn ?? valueOf(data.user, path)) : undefined;
  const onToggle = async () => {
    const session = sessionOf(client);
    const userId = data?.user?.id;
    const isOn = !isStored;
    const leadsToSettings = isDenied && Platform.OS === 'ios' && path.startsWith('push');
    if (!isOn && path === 'pushNotificationsConfigMap.userPriceAlerts') return openTurningOffNotificationsModal();
    if (isOn && leadsToSettings) {
      openNotificationsModal();
    } else {
      const press = { isOn };
      setPressed(press);
      await inTurn(async () => session.hasEnded || change(isOn));
      setPressed((latest) => (latest === press ? undefined : latest));
    }
    if (session.hasEnded) return undefined; // analytics know the next customer by now
    const trait = traits[path];
    if (userId && trait) identify(userId, { [trait]: isOn });
    return track(EventNames.ACCOUNTS_NOTIFICATIONS_STATUS);
  };
  return { isOn: isStored && !(isDenied && silenced.includes(path)), onToggle };
}
