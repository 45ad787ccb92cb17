import type { WatchQueryFetchPolicy } from '@apollo/client';
import { useBtcWalletByOwnerQuery, useEthWalletByOwnerQuery } from '@/graphql/generated/vaults';

/** The vault of this kind that the customer has already. */
export function useVaultOfOwner(coin: string, fetchPolicy?: WatchQueryFetchPolicy) {
  const bitcoin = useBtcWalletByOwnerQuery({ skip: coin !== 'BTC', fetchPolicy });
  const ether = useEthWalletByOwnerQuery({ skip: coin !== 'ETH', fetchPolicy });
  return {
    loading: bitcoin.loading || ether.loading,
    hasVault: Boolean(bitcoin.data?.btcWalletByOwner ?? ether.data?.ethWalletByOwner),
  };
}
