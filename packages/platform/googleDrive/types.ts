/** A drawer in the customer's own Google Drive that only this app sees. */
export type GoogleDriveStorage = {
  set: (key: string, value: string) => Promise<void>;
  /** Fails when nothing lies under the key. */
  get: (key: string) => Promise<string>;
  delete: (key: string) => Promise<void>;
  /** Whether the customer is signed in to the Drive. */
  isAvailable: () => Promise<boolean>;
  /** Tells now and at each change whether the Drive can be used. Returns what ends it. */
  watchAvailability: (listener: (isAvailable: boolean) => void) => () => void;
  /** Ends with the attempt, whatever its outcome. A silent one shows nothing to the customer. */
  signInWithGoogle: (clientId: string, isSilent?: boolean) => Promise<void>;
  logout: () => Promise<void>;
};
