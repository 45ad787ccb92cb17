/*
 * Shows the shared PushNotification drawing in a scene, with textWidth 3.
 */
import { PushNotification } from './pieces/PushNotification';
import { scene } from './scene';

export const FancyRequestPushNotificationsIcon = scene(
  { id: 'enable-notification', disc: [96, 96] },
  <PushNotification textWidth={3} />,
);
