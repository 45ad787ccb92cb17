import { Address, OutScript } from '@scure/btc-signer';
import { equalBytes } from '@scure/btc-signer/utils.js';
import { type ConfirmedPayment, NotConfirmedError } from '../confirmedPayment';
import { getNetwork } from './network';
import { createTransactionFromHex, type Prebuild } from './prebuild';
import { vaultScripts } from './vaultScripts';

/** Change that is too small to be sent stays with the network's fee. */
const SMALLEST_OUTPUT = 546n;

/** How far beyond its inputs' addresses a vault's change is looked for: a vault can spend coins from long ago. */
const SEARCHED_ADDRESSES = 1000;

const scriptOfAddress = (address: string) => OutScript.encode(Address(getNetwork()).decode(address));

/** The chains on which a vault gets change at an address of that kind. */
const changeChains = (script: Uint8Array) => {
  const { type } = OutScript.decode(script);
  if (type === 'wsh') return [21];
  return type === 'sh' ? [11, 1] : [];
};

/** Change goes back to where it came from, or to the vault's next address, so the search begins there. */
const isChange = async (script: Uint8Array, { txInfo }: Prebuild, scriptOf: ReturnType<typeof vaultScripts>) => {
  if (txInfo.unspents.some(({ address }) => equalBytes(scriptOfAddress(address), script))) return true;
  const start = Math.max(0, ...txInfo.unspents.map(({ index = 0 }) => index));
  const chains = changeChains(script);
  const isAt = async (index: number) => {
    for (const chain of chains) if (equalBytes((await scriptOf(chain, index)).script, script)) return true;
    return false;
  };
  for (let distance = 0; chains.length && distance < SEARCHED_ADDRESSES; distance++)
    if ((await isAt(start + distance)) || (distance <= start && (await isAt(start - distance)))) return true;
  return false;
};

/**
 * Fails unless a built transaction does what the customer has confirmed: the recipient gets the amount, the network no
 * more than the fee shown, and the vault the rest. That the inputs lie at addresses of `xpubs`, which signing checks,
 * proves these keys: a signature for any others would count nowhere.
 */
export async function checkPayment(prebuild: Prebuild, xpubs: readonly string[], payment: ConfirmedPayment) {
  const { outputs } = createTransactionFromHex(prebuild.txHex);
  const recipient = scriptOfAddress(payment.recipientAddress);
  const paid = outputs.findIndex(({ script, amount }) => amount === payment.amount && equalBytes(script, recipient));
  if (paid < 0) throw new NotConfirmedError();

  const spent = prebuild.txInfo.unspents.reduce((sum, { value }) => sum + BigInt(value), 0n);
  const fee = outputs.reduce((left, { amount }) => left - amount, spent);
  if (fee < 0n || fee > payment.fee + SMALLEST_OUTPUT) throw new NotConfirmedError();

  const scriptOf = vaultScripts(xpubs);
  for (const [index, { script }] of outputs.entries())
    if (index !== paid && !(await isChange(script, prebuild, scriptOf))) throw new NotConfirmedError();
}
