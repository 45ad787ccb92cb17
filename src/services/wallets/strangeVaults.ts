import AsyncStorage from '@react-native-async-storage/async-storage';
import { Squads, sendErrorToSentry } from '@/services/errorHandling/sendErrorToSentry';
import { currentIntl } from '@/services/clientState/currentIntl';

const closed = new Set<string>();
const keyOf = (vaultId: string) => `STRANGE_VAULT/${vaultId}`;

/** Why nobody is given the address of such a vault. */
export const strangeVaultText = () =>
  currentIntl().formatMessage({
    id: '1T7qBE',
    defaultMessage:
      'This vault’s address doesn’t belong to your keys. Please don’t send anything to it, keep your paper backup and contact our support.',
  });

/** Keeps a vault whose address isn't that of the customer's keys from receiving, on this phone, until its words prove it. */
export async function closeStrangeVault(vaultId: string) {
  closed.add(vaultId);
  await AsyncStorage.setItem(keyOf(vaultId), 'true').catch((error) =>
    sendErrorToSentry({ squad: Squads.OG, error, componentName: 'strangeVaults', functionName: 'closeStrangeVault' }),
  );
}

/** The words of the customer's backup have led to its address: it is theirs after all. */
export async function reopenVault(vaultId: string) {
  closed.delete(vaultId);
  await AsyncStorage.removeItem(keyOf(vaultId));
}

export const isStrangeVault = async (vaultId: string) =>
  closed.has(vaultId) || (await AsyncStorage.getItem(keyOf(vaultId))) !== null;

/** Asked before an address of a vault is shown or sent to. */
export async function demandOwnVault(vaultId: string) {
  if (await isStrangeVault(vaultId)) throw new Error(strangeVaultText());
  return true;
}
