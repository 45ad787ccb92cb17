import { Platform } from 'react-native';
import { useKeyboardInfo } from '@kit/layout/useKeyboardInfo';
import { Snackbar } from '@kit/Snackbar';
import {
  type GetNotificationsQuery,
  useGetNotificationsQuery,
  useRemoveNotificationsExceptMutation,
  useRemoveSingleNotificationMutation,
} from '@/graphql/generated/notifications';

type NotificationBarViewProps = {
  notifications: GetNotificationsQuery['Notifications']['notifications'];
  onHideAnimationEnd: (id: string) => void;
  onPress: (id: string) => void;
  keyboardHeight: number;
  isKeyboardOpen: boolean;
};

export function NotificationBarView({
  notifications,
  keyboardHeight,
  isKeyboardOpen,
  ...handlers
}: NotificationBarViewProps) {
  const bottomPosition = Platform.OS === 'ios' ? (isKeyboardOpen ? keyboardHeight + 30 : 90) : 60;
  return notifications.map(({ id, mood, message, description, duration }) => (
    <Snackbar
      key={id}
      id={id}
      variant={mood}
      title={message}
      description={description ?? undefined}
      duration={duration ?? undefined}
      bottomPosition={bottomPosition}
      onHideAnimationEnd={handlers.onHideAnimationEnd}
      onSBPress={handlers.onPress}
    />
  ));
}

export function NotificationBar() {
  const { data } = useGetNotificationsQuery();
  const [removeNotification] = useRemoveSingleNotificationMutation();
  const [removeOthers] = useRemoveNotificationsExceptMutation();
  const { isKeyboardOpened, keyboardHeight } = useKeyboardInfo();
  return (
    <NotificationBarView
      notifications={data?.Notifications.notifications ?? []}
      onHideAnimationEnd={(id) => void removeNotification({ variables: { id } })}
      onPress={(id) => void removeOthers({ variables: { id } })}
      keyboardHeight={keyboardHeight}
      isKeyboardOpen={isKeyboardOpened}
    />
  );
}
