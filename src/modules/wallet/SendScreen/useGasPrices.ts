import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useGetEthGasPriceQuery } from '@/graphql/generated/vaults';
import { useNotifications } from '@/services/notifications/useNotifications';

/** In the order of the list. */
export const ConfirmationSpeeds = { Slow: 'slow', Average: 'average', Fast: 'fast' } as const;
export type ConfirmationSpeeds = (typeof ConfirmationSpeeds)[keyof typeof ConfirmationSpeeds];

export type GasPrices = { [speed in ConfirmationSpeeds]?: number | null };

const POLL_INTERVAL = 15000;

/** What a payment costs by its speed, in gwei. Without any price there is nothing to choose from, and the page is left. */
export function useGasPrices(isUsed: boolean) {
  const { navigate } = useNavigation();
  const notifications = useNotifications();
  const isInFront = useIsFocused();
  const { data, error } = useGetEthGasPriceQuery({
    fetchPolicy: 'network-only',
    skip: !isUsed,
    pollInterval: isInFront ? POLL_INTERVAL : 0,
  });
  const prices: GasPrices | undefined = data?.ethGasPrice ?? undefined;

  const leave = useEffectEvent(() => {
    if (error) notifications.error(error.message);
    navigate('Hub', { screen: 'Home', params: { screen: 'WealthDashboard' } });
  });
  const isFailed = isInFront && Boolean(error) && !prices;
  useEffect(() => {
    if (isFailed) leave();
  }, [isFailed]);
  return prices;
}
