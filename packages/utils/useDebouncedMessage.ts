import { useEffect, useState } from 'react';

/** A message to show once it and the value it is about have stood still; a change of either hides it at once. */
export function useDebouncedMessage(message: string | undefined, value: string, delay = 2000) {
  const subject = `${message ?? ''}\n${value}`;
  const [shown, setShown] = useState<string>();
  useEffect(() => {
    const timer = setTimeout(() => setShown(subject), delay);
    return () => clearTimeout(timer);
  }, [delay, subject]);
  return shown === subject ? message || undefined : undefined;
}
