export type DeviceInfo = {
  appId: string;
  appVersion: string;
  buildNumber: string;
  systemName: string;
  systemVersion: string;
  /** Stays the same for this installation of the app on this phone. */
  uniqueId: () => string;
  userAgent: () => string;
};
