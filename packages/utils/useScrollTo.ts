import { useMemo, useRef } from 'react';
import type { ScrollView, View } from 'react-native';

type Field = { current: Pick<View, 'measureLayout'> | null };
/** Its types leave out what it has on every platform. */
type WithContent = { getInnerViewRef: () => View | null };

/** Between the top of a field and its text, where the label stands. */
const LABEL_HEIGHT = 24;

/** Scrolls a page a moment later, when the keyboard has opened. A later wish replaces one that still waits. */
export function useScrollTo() {
  const scrollViewRef = useRef<ScrollView>(null);
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  return useMemo(() => {
    const scrollToWithTimeout = (y: number, delay: number) => {
      clearTimeout(pending.current);
      pending.current = setTimeout(() => scrollViewRef.current?.scrollTo({ y }), delay);
    };
    return {
      /** For the page's scroll area. */
      scrollViewRef,
      scrollToWithTimeout,
      scrollTo: (y: number) => scrollToWithTimeout(y, 800),
      scrollToComponent: (field: Field) => {
        const content = (scrollViewRef.current as (ScrollView & WithContent) | null)?.getInnerViewRef();
        if (content)
          field.current?.measureLayout(content, (_left, top) =>
            scrollToWithTimeout(Math.max(0, top - LABEL_HEIGHT), 300),
          );
      },
    };
  }, []);
}
