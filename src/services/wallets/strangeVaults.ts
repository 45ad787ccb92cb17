import type { ApolloClient } from '@apollo/client';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { currentIntl } from '@/services/clientState/currentIntl';
import { Squads, sendErrorToSentry } from '@/services/errorHandling/sendErrorToSentry';
import { serverNow } from '@/services/graphql/serverClock';
import { readLastUserId } from '@/services/session/lastUserId';
import { LATEST } from '@/services/submit/requests';
import { fetchVault, isVaultOfKeys, type Vault, type VaultCoin, type VaultKeys } from './vaultOfServer';

const closed = new Set<string>();
const keyOf = (vaultId: string) => `STRANGE_VAULT/${vaultId}`;

/** Why nobody is given the address of such a vault. */
export const strangeVaultText = () =>
  currentIntl().formatMessage({
    id: '1T7qBE',
    defaultMessage:
      'This vault’s address doesn’t belong to your keys. Please don’t send anything to it, keep your paper backup and contact our support.',
  });

const keep = (key: string, value: string, functionName: string) =>
  AsyncStorage.setItem(key, value).catch((error) =>
    sendErrorToSentry({ squad: Squads.OG, error, componentName: 'strangeVaults', functionName }),
  );

/** Keeps a vault whose address isn't that of the customer's keys from receiving, on this phone, until its words prove it. */
export async function closeStrangeVault(vaultId: string) {
  closed.add(vaultId);
  await keep(keyOf(vaultId), 'true', 'closeStrangeVault');
}

/** The words of the customer's backup have led to its address: it is theirs after all. */
export async function reopenVault(coin: VaultCoin, vaultId: string) {
  closed.delete(vaultId);
  await AsyncStorage.removeItem(keyOf(vaultId));
  await forgetExpectedVault(coin);
}

const expectedKeyOf = async (coin: VaultCoin) => `EXPECTED_VAULT/${await readLastUserId()}/${coin}`;

/** Before keys are sent: the app can end before it has seen which vault the server has made of them. */
export const expectVault = async (coin: VaultCoin, keys: VaultKeys) =>
  keep(await expectedKeyOf(coin), JSON.stringify({ keys, sentAt: serverNow() }), 'expectVault');

export const forgetExpectedVault = async (coin: VaultCoin) => AsyncStorage.removeItem(await expectedKeyOf(coin));

const readExpectedVault = async (coin: VaultCoin) => {
  const expected = await AsyncStorage.getItem(await expectedKeyOf(coin));
  return expected === null ? null : (JSON.parse(expected) as { keys: VaultKeys; sentAt: number });
};

export async function isStrangeVault(coin: VaultCoin, vault: Vault) {
  const expected = vault.receiveAddresses?.length ? await readExpectedVault(coin) : null;
  if (expected) {
    if (!(await isVaultOfKeys(vault, expected.keys))) await closeStrangeVault(vault.id);
    await forgetExpectedVault(coin);
  }
  return closed.has(vault.id) || (await AsyncStorage.getItem(keyOf(vault.id))) !== null;
}

/** Asked before an address of a vault is shown or sent to. */
export async function demandOwnVault(coin: VaultCoin, vault: Vault) {
  if (await isStrangeVault(coin, vault)) throw new Error(strangeVaultText());
  return true;
}

/** At the beginning of a session. Keys that have made no vault by now won't make one: a later vault has others. */
export async function checkExpectedVaults(client: ApolloClient) {
  for (const coin of ['BTC', 'ETH'] as const) {
    const expected = await readExpectedVault(coin);
    if (!expected) continue;
    const isOver = serverNow() - expected.sentAt > LATEST * 1000;
    const vault = await fetchVault(client, coin);
    if (vault) await isStrangeVault(coin, vault);
    else if (isOver) await forgetExpectedVault(coin);
  }
}
