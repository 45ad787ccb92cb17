import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { useAccounts } from './AccountsProvider';
import { forgetSignUp } from './customerData';

/** Shows the signed-out app again. The tokens stay, for a sign-in by biometrics. */
export function useEndSession() {
  const client = useApolloClient();
  const { setState } = useAccounts();
  return useCallback(() => {
    forgetSignUp(client);
    setState((previous) => ({ ...previous, authenticated: false }));
  }, [client, setState]);
}
