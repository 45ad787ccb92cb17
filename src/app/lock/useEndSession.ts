import { useAccounts } from '@/services/session/AccountsProvider';

/** Shows the signed-out app again. The tokens stay, for a sign-in by biometrics. */
export function useEndSession() {
  const { setState } = useAccounts();
  return () => setState((previous) => ({ ...previous, authenticated: false }));
}
