import { useEffect } from 'react';
import { deviceInfo } from '@corvane/platform/deviceInfo';
import { useGetAuthenticatedUserQuery } from '@/graphql/generated/user';
import { createSecureStorage } from './createSecureStorage';
import { emptyMpcState, useMpcStateStore } from './useMpcStateStore';

/** Prepares the encrypted store of the MPC vault for as long as a customer is signed in. */
export function useFireblocksNCWInitializer() {
  const userId = useGetAuthenticatedUserQuery().data?.user?.id;
  useEffect(() => {
    if (!userId) return undefined;
    const deviceId = deviceInfo.uniqueId();
    useMpcStateStore.setState({ userId, deviceId, storage: createSecureStorage(userId, deviceId) });
    return () => useMpcStateStore.setState(emptyMpcState);
  }, [userId]);
}
