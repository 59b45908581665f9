import { useEffect, useState } from 'react';

import { runningTime } from '@/core/platform/foreground';

/**
 * Milliseconds since the first drawing, renewed every `step` until `end`. They are measured: on a phone that slept the
 * time has passed all the same.
 */
export function useTimePassed(step: number, end: number): number {
  const [start] = useState(runningTime);
  const [elapsed, setElapsed] = useState(0);
  const isOver = elapsed >= end;
  useEffect(() => {
    if (isOver) return undefined;
    const timer = setInterval(() => setElapsed(runningTime() - start), step);
    return () => clearInterval(timer);
  }, [start, step, isOver]);
  return elapsed;
}
