/** A transaction that was built isn't the one that the customer has seen and confirmed. */
export class NotConfirmedError extends Error {
  constructor() {
    super('This isn’t the transaction that you confirmed. Nothing was sent.');
  }
}
