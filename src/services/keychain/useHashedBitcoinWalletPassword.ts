import { useCallback, useEffect, useState } from 'react';
import { KeychainService } from './KeychainService';

/** "btc" -> "Corvane BTC wallet" */
export const getWalletLabel = (coin: string) => `Corvane ${coin.toUpperCase()} wallet`;

/** The Bitcoin vault's password as the phone keeps it, for confirming a send by biometrics. */
export function useHashedBitcoinWalletPassword(coin: string | undefined) {
  const [state, setState] = useState<{ loading: boolean; hashedPassword?: string }>({ loading: true });
  useEffect(() => {
    if (!coin) return;
    KeychainService.getFromKeychain(coin, getWalletLabel(coin))
      .catch(() => undefined)
      .then((item) => setState({ loading: false, hashedPassword: item?.value }));
  }, [coin]);
  const setHashedPassword = useCallback(
    async (value: string) => {
      if (!coin || !value) return;
      await KeychainService.upsertKeychain(coin, getWalletLabel(coin), value);
      setState({ loading: false, hashedPassword: value });
    },
    [coin],
  );
  return { ...state, setHashedPassword };
}
