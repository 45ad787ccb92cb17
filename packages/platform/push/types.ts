export const PushPermission = { NotDetermined: -1, Denied: 0, Authorized: 1, Provisional: 2 } as const;

export type PushData = Record<string, unknown>;

export type Push = {
  /** One of `PushPermission`. */
  permission: () => Promise<number>;
  requestPermission: () => Promise<number>;
  token: () => Promise<string>;
  onTokenRefresh: (listener: (token: string) => void) => () => void;
  /** The data of the notification that launched the app; the phone may give it only once. */
  initialNotification: () => Promise<PushData | undefined>;
  /** Notifications that the customer opens while the app runs. */
  onNotificationOpened: (listener: (data?: PushData) => void) => () => void;
  /** Takes the app's notifications out of iOS's notification centre. */
  clearDelivered: () => void;
};
