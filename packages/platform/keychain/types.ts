/** The texts that a phone shows while it asks for a finger or a face. */
export type AuthenticationPrompt = {
  title?: string;
  subtitle?: string;
  description?: string;
  cancel?: string;
};

/** The user refused, or wasn't recognised. */
export class AuthenticationCancelledError extends Error {
  name = 'AuthenticationCancelledError';
}

/** The phone can never open the item again: its screen lock was taken away since. */
export class ItemLostError extends Error {
  name = 'ItemLostError';
}

/** Small secrets, kept by the phone's own secure store: while it is unlocked, on this device only, in no backup. */
export type Keychain = {
  get: (label: string, key: string, prompt?: AuthenticationPrompt) => Promise<string | null>;
  /** With a prompt the item can only be read back after a biometric confirmation. */
  set: (label: string, key: string, value: string, prompt?: AuthenticationPrompt) => Promise<void>;
  /** Answers without asking the user, also for an item behind a prompt. */
  has: (label: string, key: string) => Promise<boolean>;
  remove: (label: string, key: string) => Promise<void>;
};
