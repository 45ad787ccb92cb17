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

/** Too many fingers or faces weren't recognised: the phone takes none until it has been unlocked by its code. */
export class LockedOutError extends Error {
  name = 'LockedOutError';
  message = 'Too many attempts.';
}

/** The phone can never open the item again: its key is gone, with an earlier screen lock or phone. */
export class ItemLostError extends Error {
  name = 'ItemLostError';
}

/** Small secrets, kept by the phone's own secure store: while it is unlocked, on this device only, in no backup. */
export type Keychain = {
  /** Null when there is none, or none that can ever be read; behind a prompt the latter fails, for it can be restored. */
  get: (label: string, key: string, prompt?: AuthenticationPrompt) => Promise<string | null>;
  /** With a prompt the item can only be read back after a biometric confirmation. */
  set: (label: string, key: string, value: string, prompt?: AuthenticationPrompt) => Promise<void>;
  /** Answers without asking the user, also for an item behind a prompt. */
  has: (label: string, key: string) => Promise<boolean>;
  remove: (label: string, key: string) => Promise<void>;
};
