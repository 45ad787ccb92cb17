import { useEffect, useRef } from 'react';

/** The value of the previous render. */
export function usePrevious<Value>(value: Value) {
  const previous = useRef<Value | undefined>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  // eslint-disable-next-line react-hooks/refs -- the value of the previous render is wanted here
  return previous.current;
}
