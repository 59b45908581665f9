import { useCallback, useEffect, useRef } from 'react';

/** Runs the first call at once and drops the others until `wait` milliseconds have passed. */
export function useDebouncedCallback<Args extends unknown[]>(callback: (...args: Args) => void, wait: number) {
  const latest = useRef(callback);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    latest.current = callback;
  }, [callback]);
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(
    (...args: Args) => {
      if (timer.current !== undefined) return;
      timer.current = setTimeout(() => {
        timer.current = undefined;
      }, wait);
      latest.current(...args);
    },
    [wait],
  );
}
