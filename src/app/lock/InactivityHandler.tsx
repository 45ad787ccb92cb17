import type { NavigationContainerRef } from '@react-navigation/native';
import type { PropsWithChildren, RefObject } from 'react';
import { useAccounts } from '@/services/session/AccountsProvider';
import { useIdentityCheckState } from '@/services/session/identityCheckState';
import { useEndSession } from '@/services/session/useEndSession';
import { InactivityCapture } from './InactivityCapture';

const TIME_FOR_INACTIVITY_MS = 300000;

type InactivityHandlerProps = PropsWithChildren<{
  rootStackRef: RefObject<NavigationContainerRef<ReactNavigation.RootParamList> | null>;
}>;

/**
 * Signs a customer out who left the phone lying. Elsewhere, in the sign-up say, the session goes on. It stands around
 * everything that can be touched, modals and messages too.
 */
export function InactivityHandler({ rootStackRef, children }: InactivityHandlerProps) {
  const endSession = useEndSession();
  const { authenticated } = useAccounts();
  const isCheckOpen = useIdentityCheckState(({ isOpen }) => isOpen);
  const onIdle = () => {
    const state = rootStackRef.current?.getRootState();
    if (state?.routes[state.index]?.name !== 'Authenticated' || useIdentityCheckState.getState().isOpen) return;
    endSession();
  };
  return (
    <InactivityCapture
      timeForInactivity={TIME_FOR_INACTIVITY_MS}
      onIdle={onIdle}
      occasion={`${authenticated} ${isCheckOpen}`}
    >
      {children}
    </InactivityCapture>
  );
}
