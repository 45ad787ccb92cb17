import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useBtcWalletByOwnerQuery, useEthWalletByOwnerQuery } from '@/graphql/generated/vaults';

/** What the server knows as the customer's vault of this kind. */
export function useVaultOfOwner(coin: string, fetchPolicy?: WatchQueryFetchPolicy) {
  const bitcoin = useBtcWalletByOwnerQuery({ skip: coin !== 'BTC', fetchPolicy });
  const ether = useEthWalletByOwnerQuery({ skip: coin !== 'ETH', fetchPolicy });
  return {
    loading: bitcoin.loading || ether.loading,
    vault: bitcoin.data?.btcWalletByOwner ?? ether.data?.ethWalletByOwner,
  };
}
