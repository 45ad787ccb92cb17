export type EmailChange = {
  accountId: string;
  email: string;
  /** Without an answer to it, the account can have the new address already, or get it until then. */
  openUntil?: number;
};

/** The last change of each account that waits for its mail, by the address that it had. */
export const emailChanges = new Map<string, EmailChange>();
