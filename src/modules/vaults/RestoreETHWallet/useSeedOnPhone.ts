import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { KEYCHAIN_ERRORS, KeychainService, type WalletData } from '@/services/keychain/KeychainService';

/** Replaces the vault's encrypted seed on this phone, and can bring the old one back. */
export function useSeedOnPhone() {
  const { formatMessage } = useIntl();
  const replaced = useRef<{ old: WalletData | null; owner: string; address: string }>(undefined);

  const ask = (description: string) =>
    KeychainService.setBiometryTexts({
      iosAuthenticationPrompt: description,
      androidBiometryDescription: description,
      androidBiometryTitle: 'Corvane',
      androidBiometrySubTitle: formatMessage({ id: 'F5xt/F', defaultMessage: 'Authentication Required' }),
      androidBiometryCancel: formatMessage({ id: '47FYwb', defaultMessage: 'Cancel' }),
    });

  const bringBack = async () => {
    if (!replaced.current) return;
    const { old, owner, address } = replaced.current;
    if (old) await KeychainService.saveWalletData(old);
    else await KeychainService.deleteFromKeychain(owner, address);
    replaced.current = undefined;
  };

  const replace = async (record: WalletData) => {
    const { owner, address } = record;
    try {
      ask(formatMessage({ id: 'XVOoba', defaultMessage: 'Deleting old vault data' }));
      replaced.current ??= { old: await KeychainService.getWalletData(owner, address), owner, address };
      ask(formatMessage({ id: 'H6v3Uf', defaultMessage: 'Saving new vault data' }));
      // iOS deletes the old record before it writes the new one.
      await KeychainService.saveWalletData(record).catch(async (error) => {
        await bringBack();
        throw error;
      });
    } catch (error) {
      const isCancelled = error instanceof Error && error.message === KEYCHAIN_ERRORS.AUTHENTICATION_CANCELLED;
      throw isCancelled ? new Error(formatMessage({ id: 'x3ql8P', defaultMessage: 'Confirm with biometrics' })) : error;
    } finally {
      KeychainService.resetBiometryTexts();
    }
  };
  return { replace, bringBack };
}
