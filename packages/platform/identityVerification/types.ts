/** The identity check's own screens, which cover the app. */
export type IdentityCheck = {
  /** Ends when the customer has closed them. */
  launch: () => Promise<unknown>;
  dismiss: () => void;
};

export type IdentityCheckOptions = {
  token: string;
  /** Asked for a new token when the old one has expired; empty when there is none. */
  fetchToken: () => Promise<string>;
  onStatusChanged: (previousStatus: string, newStatus: string) => void;
  onLog: (message: string) => void;
  isDebug: boolean;
};

export type IdentityVerification = { createCheck: (options: IdentityCheckOptions) => IdentityCheck };
