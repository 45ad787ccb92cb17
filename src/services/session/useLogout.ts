import { useCallback } from 'react';
import { useAccounts } from './AccountsProvider';

/** Leaves nothing of the customer's on the phone but what belongs to the phone itself. */
export function useLogout() {
  const { clearTokens, logout } = useAccounts();
  const logoutCompletely = useCallback(async () => {
    await logout();
    await clearTokens();
  }, [clearTokens, logout]);
  return { logoutCompletely };
}
