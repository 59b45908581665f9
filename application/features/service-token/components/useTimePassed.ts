import { useEffect, useState } from 'react';

/**
 * Milliseconds since the first drawing, renewed every `step` until `end`. They are read from the clock: on a phone that
 * slept the time has passed all the same.
 */
export function useTimePassed(step: number, end: number): number {
  const [start] = useState(Date.now);
  const [elapsed, setElapsed] = useState(0);
  const isOver = elapsed >= end;
  useEffect(() => {
    if (isOver) return undefined;
    const timer = setInterval(() => setElapsed(Date.now() - start), step);
    return () => clearInterval(timer);
  }, [start, step, isOver]);
  return elapsed;
}
