import { type RefObject, useEffect, useState } from 'react';
import type { TextInput } from 'react-native';

/** How long a screen takes to slide in. A keyboard that opens meanwhile makes it stutter. */
const OPENING_TIME = 400;

/** Focuses a field each time `shouldFocus` turns true: at once, or after its screen has opened. */
export function useFocusAfterOpening(field: RefObject<TextInput | null>, shouldFocus: boolean) {
  const [shownAt] = useState(() => Date.now());
  useEffect(() => {
    if (!shouldFocus) return;
    const wait = shownAt + OPENING_TIME - Date.now();
    if (wait <= 0) return field.current?.focus();
    const timer = setTimeout(() => field.current?.focus(), wait);
    return () => clearTimeout(timer);
  }, [field, shouldFocus, shownAt]);
}
