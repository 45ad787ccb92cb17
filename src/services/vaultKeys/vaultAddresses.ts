import { nextTick } from '@noble/hashes/utils.js';
import { HDKey } from '@scure/bip32';
import { NETWORK, p2ms, p2sh, p2wsh, TEST_NETWORK } from '@scure/btc-signer';

/** Where an address of a Bitcoin vault comes from: the chain tells its kind and whether it receives or takes change. */
type AddressOrigin = { chain: number; index: number };

export const networkOf = (coin: string) => (coin === 'btc' ? NETWORK : TEST_NETWORK);

/** The script behind an address. Two of three keys spend from it: the customer's main and backup key and the service's. */
export function deriveVaultScript(xpubs: string[], { chain, index }: AddressOrigin, coin: string) {
  const publicKeys = xpubs.map((xpub) => {
    const { publicKey } = HDKey.fromExtendedKey(xpub).derive(`m/0/0/${chain}/${index}`);
    if (!publicKey) throw new Error('A vault has no such key.');
    return publicKey;
  });
  const network = networkOf(coin);
  const keys = p2ms(2, publicKeys);
  if (chain === 0 || chain === 1) return p2sh(keys, network);
  if (chain === 10 || chain === 11) return p2sh(p2wsh(keys, network), network);
  if (chain === 20 || chain === 21) return p2wsh(keys, network);
  throw new Error(`Addresses of chain ${chain} are not supported.`);
}

type Wallet = { coin: string; bitgoXpub?: string | null; receiveAddresses?: string[] | null };

const RECEIVING_CHAINS = [20, 10, 0];
const FIRST_INDEXES = [0, 1];

/** Whether a vault at the server belongs to these two public keys of the customer: they derive one of its addresses. */
export async function isVaultOfKeys({ coin, bitgoXpub, receiveAddresses }: Wallet, publicKeys: string[]) {
  if (!bitgoXpub || !receiveAddresses) return false;
  for (const index of FIRST_INDEXES) {
    for (const chain of RECEIVING_CHAINS) {
      await nextTick();
      const { address } = deriveVaultScript([...publicKeys, bitgoXpub], { chain, index }, coin);
      if (address && receiveAddresses.includes(address)) return true;
    }
  }
  return false;
}
