import { vaultScripts } from './vaultScripts';

type Vault = { bitgoXpub?: string | null; receiveAddresses?: string[] | null };

const receivingChains = [20, 10, 0];
/** A new vault can have some addresses already. */
const firstIndexes = [0, 1, 2, 3, 4];

/**
 * Whether a new vault belongs to these two public keys of the customer: with the server's own they derive its newest
 * address, which is the one that the app hands out.
 */
export async function isVaultOfKeys({ bitgoXpub, receiveAddresses }: Vault, publicKeys: string[]) {
  const address = receiveAddresses?.[0];
  if (!bitgoXpub || !address) return false;
  const scriptOf = vaultScripts([...publicKeys, bitgoXpub]);
  for (const index of firstIndexes) {
    for (const chain of receivingChains) {
      if ((await scriptOf(chain, index)).address === address) return true;
    }
  }
  return false;
}
