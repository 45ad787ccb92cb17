import { useRoute } from '@react-navigation/native';
import { Unit } from '@corvane/constants/currencies';
import { money } from '@corvane/utils/money';
import { useGetStrigaExchangeRatesQuery } from '@/graphql/generated/transfers';
import { calculateNet, parseStrigaFeeEstimate, useStrigaGrossUpCalculation } from '@/services/custody/grossUp';
import { ProgressState, useStrigaCryptoWithdrawal } from '@/services/custody/useStrigaCryptoWithdrawal';
import { useGetFeeEstimate } from '../components/useGetFeeEstimate';
import type { WalletRoute } from '../routes';

const cachedThenFresh = { fetchPolicy: 'cache-and-network' } as const;
/** Milliseconds. */
const FEE_INTERVAL = 5000;

/** The receiver gets what was typed: the fees come on top of it. */
export function useStrigaConfirmCrypto() {
  const { params } = useRoute<WalletRoute<'StrigaConfirmCrypto'>>();
  const { crypto, currency, strigaWhitelistId, internal, wholeBalance } = params;
  const rates = useGetStrigaExchangeRatesQuery(cachedThenFresh).data?.strigaExchangeRates;
  const withdrawal = useStrigaCryptoWithdrawal(false, currency);
  const initiated = withdrawal.initiateWithdrawalResponse;

  const amount = money.convertAmount({ value: crypto, currency, unit: Unit.BASE }, Unit.SMALLEST).valueString;
  const { estimate, ...estimateState } = useGetFeeEstimate({
    currency,
    strigaWhitelistId,
    amount,
    internal,
    pollInterval: withdrawal.progressState === ProgressState.INITIAL ? FEE_INTERVAL : 0,
  });
  const { grossAmount, newPercentageFee } = useStrigaGrossUpCalculation({
    smallestUnitValue: wholeBalance && estimate ? String(calculateNet(wholeBalance, estimate)) : amount,
    feeEstimateData: estimate,
  });
  const charged = parseStrigaFeeEstimate(initiated?.feeEstimate ?? estimate);
  const networkFee = BigInt(charged.networkFee || 0);
  const fixedFee = BigInt(charged.fixedFeeAmount || 0);
  const percentageFee = BigInt((initiated && charged.percentageFeeAmount) || newPercentageFee);
  const totalFee = BigInt((initiated && charged.totalFee) || networkFee + fixedFee + percentageFee);
  // The estimate may change while the first step is under way.
  const sent = BigInt(withdrawal.initiatedAmount ?? grossAmount);
  return {
    withdrawal,
    ...estimateState,
    input: estimate ? { amount: String(grossAmount), whitelistedAddressId: strigaWhitelistId } : undefined,
    exchangeRate: rates?.[`${currency}EUR`]?.price || params.exchangeRate || '0',
    sent,
    received: sent - totalFee,
    fees: estimate && { networkFee, fixedFee, percentageFee: percentageFee || undefined, totalFee },
  };
}
