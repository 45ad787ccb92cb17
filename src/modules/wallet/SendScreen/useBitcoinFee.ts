import { Decimal } from '@corvane/utils/decimal';
import { useGetBtcFeeEstimateQuery } from '@/graphql/generated/vaults';

/** The service's estimate, and how far a customer may go from it, in whole satoshi for a byte. */
export function useBitcoinFee(isUsed: boolean) {
  const { data, loading, error, refetch } = useGetBtcFeeEstimateQuery({
    fetchPolicy: 'no-cache',
    skip: !isUsed,
    notifyOnNetworkStatusChange: true, // another try shows
  });
  const perByte = new Decimal(data?.getBtcFeeEstimate?.feePerKb ?? 0).div(1000);
  const times = (factor: number) => perByte.times(factor).integerValue().toNumber();
  return {
    // A quiet network takes less than one satoshi, which can't be chosen.
    firstFee: perByte.isZero() ? undefined : Math.max(1, times(1)),
    minFee: times(0.5),
    maxFee: times(1.5),
    isFailed: isUsed && !loading && (Boolean(error) || perByte.isZero()),
    retry: () => void refetch().catch(() => {}),
  };
}
