import { useNavigation, useRoute } from '@react-navigation/native';
import { Currency } from '@corvane/constants/api';
import { useReceiveCryptoWallet } from '@/services/wallets/useReceiveCryptoWallet';
import type { WalletRoute } from '../routes';

export function useReceiveCryptoScreen() {
  const { navigate } = useNavigation();
  const { currency = Currency.BTC, isCustody = false } = useRoute<WalletRoute<'ReceiveCrypto'>>().params ?? {};
  const { data, loading, error } = useReceiveCryptoWallet(currency, isCustody);
  const receiveAddress = data.address ?? '';
  return {
    currency,
    walletId: data.id,
    receiveAddress,
    loading,
    error,
    onRequestAmount: () => navigate('BitcoinWallet', { screen: 'RequestAmount', params: { currency, receiveAddress } }),
  };
}
