import { useEffect, useState } from 'react';

/** Whether a time has come; a text that is no time never does. */
export function useHasExpired(expiresAt: string | null | undefined) {
  const [expired, setExpired] = useState<string>();
  useEffect(() => {
    const left = expiresAt ? Date.parse(expiresAt) - Date.now() : NaN;
    if (!expiresAt || Number.isNaN(left)) return undefined;
    const timer = setTimeout(() => setExpired(expiresAt), left);
    return () => clearTimeout(timer);
  }, [expiresAt]);
  return Boolean(expiresAt) && expired === expiresAt;
}
