import { RawTx } from '@scure/btc-signer';
import { hexToBytes } from '@noble/hashes/utils.js';

/** What an input spends. One without a chain isn't the vault's own. */
export type Unspent = { id: string; address: string; value: number; chain?: number; index?: number };

/** A transaction that the service has built and the vault's keys haven't signed yet. */
export type Prebuild = { txHex: string; txInfo: { unspents: Unspent[] } };

export const createTransactionFromHex = (txHex: string) => RawTx.decode(hexToBytes(txHex));
export type RawTransaction = ReturnType<typeof createTransactionFromHex>;
