import { useEffect, useEffectEvent } from 'react';
import { onReturnToApp } from '@corvane/utils/onReturnToApp';
import { onReconnect } from './websocketLink';

/** Refetches what a subscription may have missed: after a lost connection, and when the customer returns to the app. */
export function useCatchUp(refetch: () => void) {
  const catchUp = useEffectEvent(refetch);
  useEffect(() => {
    const removeReconnectListener = onReconnect(() => catchUp());
    const removeReturnListener = onReturnToApp(() => catchUp());
    return () => {
      removeReconnectListener();
      removeReturnListener();
    };
  }, []);
}
