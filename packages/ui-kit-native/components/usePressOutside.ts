import { useEffect, useEffectEvent, useRef } from 'react';
import { afterPress } from '@corvane/platform/afterPress';

const listeners = new Set<() => void>();

/**
 * For the view around all screens, which hears of a press first and lets it through, and for a text field that gets the
 * focus in another way.
 */
export const tellPress = () => {
  for (const listen of listeners) listen();
  return false;
};

/** Notices a press anywhere but on the view that takes `onView`. `noteInside` says that the one just told is no other. */
export function usePressOutside(onPressOutside: () => void) {
  const isInside = useRef(false);
  const tell = useEffectEvent(onPressOutside);
  useEffect(() => {
    const listen = () => {
      isInside.current = false;
      // By then the view has heard of the press, too.
      queueMicrotask(() => !isInside.current && afterPress(tell));
    };
    listeners.add(listen);
    return () => void listeners.delete(listen);
  }, []);
  const noteInside = () => {
    isInside.current = true;
    return false;
  };
  return { onView: { onStartShouldSetResponderCapture: noteInside }, noteInside };
}
