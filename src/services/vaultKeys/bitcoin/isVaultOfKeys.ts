import { vaultScripts } from './vaultScripts';

type Vault = { bitgoXpub?: string | null; receiveAddresses?: string[] | null };

const receivingChains = [20, 10, 0];
const firstIndexes = [0, 1];

/** Whether the server's vault belongs to these two public keys of the customer: with its own they derive its address. */
export async function isVaultOfKeys({ bitgoXpub, receiveAddresses }: Vault, publicKeys: string[]) {
  if (!bitgoXpub || !receiveAddresses) return false;
  const scriptOf = vaultScripts([...publicKeys, bitgoXpub]);
  for (const index of firstIndexes) {
    for (const chain of receivingChains) {
      if (receiveAddresses.includes((await scriptOf(chain, index)).address)) return true;
    }
  }
  return false;
}
