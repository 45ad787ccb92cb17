/** Proves to the API that a request comes from the genuine app on a genuine phone. */
export type Attestation = {
  /** The debug tokens let development builds through; the production build passes none. */
  initialize: (debugTokens?: { android: string; ios: string }) => Promise<void>;
  getToken: () => Promise<string>;
};
