import { useCallback, useEffect, useRef } from 'react';

/** Stays the same function and calls the newest one: rows that only hold it need not be drawn again. */
export function useSteady<Args extends unknown[]>(callback?: (...args: Args) => void) {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  }, [callback]);
  return useCallback((...args: Args) => latest.current?.(...args), []);
}
