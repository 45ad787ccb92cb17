import { useBtcWalletByOwnerQuery, useEthWalletByOwnerQuery } from '@/graphql/generated/vaults';

/** The vault of this kind that the customer has already. */
export function useVaultOfOwner(coin: string) {
  const bitcoin = useBtcWalletByOwnerQuery({ skip: coin !== 'BTC' });
  const ether = useEthWalletByOwnerQuery({ skip: coin !== 'ETH' });
  return {
    loading: bitcoin.loading || ether.loading,
    hasVault: Boolean(bitcoin.data?.btcWalletByOwner ?? ether.data?.ethWalletByOwner),
  };
}
