import { vaultScripts } from './vaultScripts';

type Vault = { bitgoXpub?: string | null; receiveAddresses?: string[] | null };

const receivingChains = [20, 10, 0];
/** A new vault can have had some more addresses than it tells of. */
const SPARE = 4;

/** Its keys lead there by another way. */
const TAPROOT = /^(bc|tb)1p/i;

/**
 * Whether these two public keys of the customer and the server's own lead to the vault's newest address, which is the
 * one that the app hands out. Nothing where that can't be told.
 */
export async function derivesAddress(publicKeys: string[], { bitgoXpub, receiveAddresses }: Vault) {
  const address = receiveAddresses?.[0];
  if (!bitgoXpub || !address || TAPROOT.test(address)) return undefined;
  const scriptOf = vaultScripts([...publicKeys, bitgoXpub]);
  for (let index = 0; index < receiveAddresses.length + SPARE; index++) {
    for (const chain of receivingChains) {
      if ((await scriptOf(chain, index)).address === address) return true;
    }
  }
  return false;
}
