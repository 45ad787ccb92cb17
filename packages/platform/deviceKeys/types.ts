import type { AuthenticationPrompt } from '@corvane/platform/keychain/types';

/** The phone has given the key up, since a finger or a face was added. */
export class DeviceKeyLostError extends Error {
  name = 'DeviceKeyLostError';
}

/** Key pairs (P-256) that the phone's secure hardware makes and never gives out. */
export type DeviceKeys = {
  /** The public key in Base64, or null when there is none under this alias. */
  getPublicKey: (alias: string) => Promise<string | null>;
  /** Makes a new pair in place of an old one and gives its public key. */
  create: (alias: string) => Promise<string>;
  /** Signs with SHA-256 after a biometric confirmation; the signature in Base64. A refusal fails. */
  sign: (alias: string, text: string, prompt: AuthenticationPrompt) => Promise<string>;
};
