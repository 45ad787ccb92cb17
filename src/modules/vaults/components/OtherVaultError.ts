/** The customer's vault isn't the one of the words just written down. */
export class OtherVaultError extends Error {
  name = 'OtherVaultError';
  constructor(
    readonly header: string,
    message: string,
  ) {
    super(message);
  }
}
