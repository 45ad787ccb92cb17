import type { Unspent } from './prebuild';

export class InputSigningError extends Error {
  constructor(
    readonly inputIndex: number,
    readonly unspent: Unspent,
    readonly reason: Error | string,
  ) {
    super(`signing error at input ${inputIndex}: unspentId=${unspent.id}: ${reason}`);
  }

  static expectedWalletUnspent = (inputIndex: number, unspent: Unspent) =>
    new InputSigningError(inputIndex, unspent, 'not a wallet unspent, not a replay protection unspent');
}

export class TransactionSigningError extends Error {
  constructor(signErrors: InputSigningError[], verifyErrors: InputSigningError[]) {
    super(`sign errors at inputs: [${signErrors}], verify errors at inputs: [${verifyErrors}], see log for details`);
  }
}
