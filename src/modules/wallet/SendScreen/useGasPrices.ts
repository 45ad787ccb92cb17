import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { parseDecimal } from '@corvane/utils/decimal';
import { useGetEthGasPriceQuery } from '@/graphql/generated/vaults';
import { askAlone } from '@/services/graphql/repeatFailed';
import { useNotifications } from '@/services/notifications/useNotifications';

/** In the order of the list. */
export const ConfirmationSpeeds = { Slow: 'slow', Average: 'average', Fast: 'fast' } as const;
export type ConfirmationSpeeds = (typeof ConfirmationSpeeds)[keyof typeof ConfirmationSpeeds];

export type GasPrices = { [speed in ConfirmationSpeeds]?: number };

const POLL_INTERVAL = 15000;

/** What is no price can't be chosen. */
const readPrice = (price: unknown) => {
  const gwei = parseDecimal(price);
  return gwei?.gt(0) ? gwei.toNumber() : undefined;
};

/** What a payment costs by its speed, in gwei. When the prices can't be asked for, the page is left. */
export function useGasPrices(isUsed: boolean) {
  const { navigate } = useNavigation();
  const notifications = useNotifications();
  const isInFront = useIsFocused();
  const { data, error, loading, observable } = useGetEthGasPriceQuery({
    fetchPolicy: 'network-only',
    skip: !isUsed,
    pollInterval: isInFront ? POLL_INTERVAL : 0,
  });
  const answer = data?.ethGasPrice;
  const prices: GasPrices = {
    slow: readPrice(answer?.slow),
    average: readPrice(answer?.average),
    fast: readPrice(answer?.fast),
  };
  const hasPrices = Boolean(prices.slow ?? prices.average ?? prices.fast);

  const leave = useEffectEvent(() => {
    if (error) notifications.error(error.message);
    navigate('Hub', { screen: 'Home', params: { screen: 'WealthDashboard' } });
  });
  const isOver = isInFront && Boolean(error) && !hasPrices;
  useEffect(() => {
    if (isOver) leave();
  }, [isOver]);
  return {
    prices,
    hasPrices,
    firstFee: prices.average,
    isFailed: isUsed && !loading && !error && !hasPrices,
    retry: () => askAlone(observable),
  };
}
