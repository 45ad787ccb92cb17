import { Currency } from '@corvane/constants/api';
import { useBtcWalletByOwnerQuery, useEthWalletByOwnerQuery } from '@/graphql/generated/vaults';

/** The address at which the customer's own vault receives. */
export function useReceiveCryptoWallet(currency: Currency | undefined, isCustody: boolean, enabled = true) {
  const isWanted = (vault: Currency) => enabled && !isCustody && currency === vault;
  const bitcoin = useBtcWalletByOwnerQuery({ skip: !isWanted(Currency.BTC) });
  const ether = useEthWalletByOwnerQuery({ skip: !isWanted(Currency.ETH) });

  const { loading, error } = currency === Currency.BTC ? bitcoin : ether;
  const wallet = currency === Currency.BTC ? bitcoin.data?.btcWalletByOwner : ether.data?.ethWalletByOwner;
  return { data: { id: wallet?.id, address: wallet?.receiveAddresses?.[0] }, loading, error };
}
