import { useIsFocused, useRoute } from '@react-navigation/native';
import type { TransactionStatus } from '@corvane/constants/transactionStatus';
import { Unit } from '@corvane/constants/currencies';
import { money } from '@corvane/utils/money';
import {
  useGetStrigaExchangeRatesQuery,
  useOnLightningTransactionUpdatedSubscription,
} from '@/graphql/generated/transfers';
import { cachedThenFresh } from '@/graphql/hookOptions';
import { parseStrigaFeeEstimate } from '@/services/custody/grossUp';
import { useStrigaCryptoWithdrawal } from '@/services/custody/useStrigaCryptoWithdrawal';
import { isAboutInvoice } from '../components/lightningPayment';
import type { WalletRoute } from '../routes';

/** The invoice says what the receiver gets; the fees come on top, and are known after the first step. */
export function useStrigaConfirmLightning() {
  const {
    recipientAddress,
    crypto,
    currency,
    memo = '',
    paymentHash,
  } = useRoute<WalletRoute<'StrigaConfirmLightning'>>().params;
  const isFocused = useIsFocused();
  const rates = useGetStrigaExchangeRatesQuery(cachedThenFresh);
  const withdrawal = useStrigaCryptoWithdrawal(Boolean(paymentHash), currency);
  useOnLightningTransactionUpdatedSubscription({
    skip: !isFocused || !paymentHash,
    onData: ({ data }) => {
      const update = data.data?.onLightningTransactionUpdated;
      if (update?.status && isAboutInvoice(update, recipientAddress))
        withdrawal.onNews(update.status as TransactionStatus);
    },
  });

  const amount = money.convertAmount({ value: crypto, currency, unit: Unit.BASE }, Unit.SMALLEST).valueString;
  const { networkFee, fixedFeeAmount, percentageFeeAmount, totalFee } = parseStrigaFeeEstimate(
    withdrawal.initiateWithdrawalResponse?.feeEstimate,
  );
  return {
    withdrawal,
    input: paymentHash ? { amount, invoice: recipientAddress, memo } : undefined,
    isLoading: rates.loading && !rates.data,
    exchangeRate: rates.data?.strigaExchangeRates?.BTCEUR?.price || '0',
    sent: BigInt(amount) + BigInt(totalFee || 0),
    received: BigInt(amount),
    fees: { networkFee, fixedFee: fixedFeeAmount, percentageFee: percentageFeeAmount, totalFee },
  };
}
