import type { ApolloClient } from '@apollo/client';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { currentIntl } from '@/services/clientState/currentIntl';
import { Squads, sendErrorToSentry } from '@/services/errorHandling/sendErrorToSentry';
import { serverNow } from '@/services/graphql/serverClock';
import { readLastUserId } from '@/services/session/lastUserId';
import { LATEST, pause, type Session, sessionOf } from '@/services/submit/requests';
import { fetchVault, isVaultOfKeys, type Vault, type VaultCoin, type VaultKeys } from './vaultOfServer';

const closed = new Set<string>();
const keyOf = (vaultId: string) => `STRANGE_VAULT/${vaultId}`;
const ownAddressKeyOf = (vaultId: string) => `VAULT_ADDRESS/${vaultId}`;

/** Why nobody is given the address of such a vault. */
export const strangeVaultText = () =>
  currentIntl().formatMessage({
    id: '1T7qBE',
    defaultMessage:
      'This vault’s address doesn’t belong to your keys. Please don’t send anything to it, keep your paper backup and contact our support.',
  });

/** A storage that fails keeps nobody from a vault. */
const report = (functionName: string) => (error: unknown) =>
  sendErrorToSentry({ squad: Squads.OG, error, componentName: 'strangeVaults', functionName });

/** Keeps a vault whose address isn't that of the customer's keys from receiving, on this phone, until its words prove it. */
export async function closeStrangeVault(vaultId: string) {
  closed.add(vaultId);
  await AsyncStorage.setItem(keyOf(vaultId), 'true').catch(report('closeStrangeVault'));
}

/**
 * The customer's keys or backup have led to its address: it is theirs. An Ethereum vault has no other one, so none is
 * believed later on.
 */
export async function acceptVault(coin: VaultCoin, { id, receiveAddresses }: Vault) {
  closed.delete(id);
  await AsyncStorage.removeItem(keyOf(id)).catch(report('acceptVault'));
  await forgetExpectedVault(coin);
  const address = receiveAddresses?.[0];
  if (coin === 'ETH' && address) await AsyncStorage.setItem(ownAddressKeyOf(id), address).catch(report('acceptVault'));
}

const expectedKeyOf = async (coin: VaultCoin) => `EXPECTED_VAULT/${await readLastUserId()}/${coin}`;

/** Before keys are sent: the app can end before it has seen which vault the server has made of them. */
export const expectVault = async (coin: VaultCoin, keys: VaultKeys) =>
  AsyncStorage.setItem(await expectedKeyOf(coin), JSON.stringify({ keys, sentAt: serverNow() })).catch(
    report('expectVault'),
  );

export const forgetExpectedVault = async (coin: VaultCoin) =>
  AsyncStorage.removeItem(await expectedKeyOf(coin)).catch(report('forgetExpectedVault'));

const readExpectedVault = async (coin: VaultCoin) => {
  const expected = await AsyncStorage.getItem(await expectedKeyOf(coin));
  return expected === null ? null : (JSON.parse(expected) as { keys: VaultKeys; sentAt: number });
};

export async function isStrangeVault(coin: VaultCoin, vault: Vault) {
  const expected = vault.receiveAddresses?.length ? await readExpectedVault(coin) : null;
  if (expected) {
    if (await isVaultOfKeys(vault, expected.keys)) await acceptVault(coin, vault);
    else await closeStrangeVault(vault.id);
    await forgetExpectedVault(coin);
  }
  if (closed.has(vault.id) || (await AsyncStorage.getItem(keyOf(vault.id))) !== null) return true;
  const address = vault.receiveAddresses?.[0];
  const own = address ? await AsyncStorage.getItem(ownAddressKeyOf(vault.id)) : null;
  return own !== null && own.toLowerCase() !== address?.toLowerCase();
}

/** Asked before an address of a vault is shown or sent to. */
export async function demandOwnVault(coin: VaultCoin, vault: Vault) {
  if (await isStrangeVault(coin, vault)) throw new Error(strangeVaultText());
  return true;
}

/** Keys that have made no vault in time won't make one any more: a later vault has others. */
async function awaitExpectedVault(client: ApolloClient, session: Session, coin: 'BTC' | 'ETH') {
  while (!session.hasEnded) {
    const expected = await readExpectedVault(coin);
    if (!expected) return;
    const left = LATEST - (serverNow() - expected.sentAt) / 1000;
    const vault = await fetchVault(client, coin);
    if (vault) return void (await isStrangeVault(coin, vault));
    if (left <= 0) return forgetExpectedVault(coin);
    await pause(Math.min(left, LATEST));
  }
}

/** At the beginning of a session. */
export async function checkExpectedVaults(client: ApolloClient) {
  const session = sessionOf(client);
  await Promise.all([awaitExpectedVault(client, session, 'BTC'), awaitExpectedVault(client, session, 'ETH')]);
}
