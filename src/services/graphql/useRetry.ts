import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

/** Milliseconds; as often as the balances are asked for. */
const INTERVAL = 5000;

type Query = { data?: unknown; error?: unknown; refetch?: () => Promise<unknown> };

/** Asks again for what a failure has kept back, while the customer looks at the screen. Tells whether it is still missing. */
export function useRetry({ data, error, refetch }: Query) {
  const isMissing = Boolean(error) && !data;
  useFocusEffect(
    useCallback(() => {
      if (!isMissing) return undefined;
      const timer = setInterval(() => refetch?.().catch(() => {}), INTERVAL);
      return () => clearInterval(timer);
    }, [isMissing, refetch]),
  );
  return isMissing;
}
