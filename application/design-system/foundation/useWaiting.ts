import { useEffect, useState } from 'react';

/** Says that the app waits, for so many milliseconds at most; each new `attempt` gives it the same time again. */
export function useWaiting(isPending: boolean, limit: number, attempt: unknown = 0): boolean {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (!isPending) return undefined;
    const timer = setTimeout(() => setIsOver(true), limit);
    return () => {
      clearTimeout(timer);
      setIsOver(false);
    };
  }, [isPending, limit, attempt]);
  return isPending && !isOver;
}
