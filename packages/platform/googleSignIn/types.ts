/** `serverAuthCode` lets the server speak to Google for the customer. */
export type GoogleAccount = { email: string; serverAuthCode: string | null };

export type GoogleSignIn = {
  /**
   * Shows the system's choice of accounts, also to somebody who chose one before. Nothing when it is closed without a
   * choice; fails where Google's services are missing.
   */
  chooseAccount: (webClientId: string) => Promise<GoogleAccount | undefined>;
};
