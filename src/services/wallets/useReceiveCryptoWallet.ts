import { skipToken, useQuery } from '@tanstack/react-query';
import { Currency } from '@corvane/constants/api';
import { useBtcWalletByOwnerQuery, useEthWalletByOwnerQuery } from '@/graphql/generated/vaults';
import { demandOwnVault } from './strangeVaults';

/** The address at which the customer's own vault receives. */
export function useReceiveCryptoWallet(currency: Currency | undefined, isCustody: boolean, enabled = true) {
  const isWanted = (vault: Currency) => enabled && !isCustody && currency === vault;
  const bitcoin = useBtcWalletByOwnerQuery({ skip: !isWanted(Currency.BTC) });
  const ether = useEthWalletByOwnerQuery({ skip: !isWanted(Currency.ETH) });

  const { loading, error } = currency === Currency.BTC ? bitcoin : ether;
  const wallet = currency === Currency.BTC ? bitcoin.data?.btcWalletByOwner : ether.data?.ethWalletByOwner;
  const address = wallet?.receiveAddresses?.[0];
  const coin = currency === Currency.BTC ? 'BTC' : 'ETH';
  const check = useQuery({
    queryKey: ['ownVault', wallet?.id, address], // a vault can get its first address while this is shown
    queryFn: wallet ? () => demandOwnVault(coin, wallet) : skipToken,
    networkMode: 'always',
    retry: false,
    gcTime: 0,
  });
  return {
    data: check.data ? { id: wallet?.id, address } : {},
    loading: loading || check.isLoading,
    error: check.error ?? error,
  };
}
