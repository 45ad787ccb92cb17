export const AppTrackingStatus = { NotAsked: 0, Restricted: 1, Denied: 2, Authorized: 3, NotAvailable: -1 } as const;
export type AppTrackingStatus = (typeof AppTrackingStatus)[keyof typeof AppTrackingStatus];

/** The system's permission to follow a customer across apps. */
export type Tracking = {
  permission: () => Promise<AppTrackingStatus>;
  requestPermission: () => Promise<AppTrackingStatus>;
};
