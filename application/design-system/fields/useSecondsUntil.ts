import { useEffect, useState } from 'react';

import { runningTime } from '@/core/platform/foreground';
import { twoDigits } from '@/core/utils';

const secondsUntil = (end: number) => Math.max(0, Math.floor((end - runningTime()) / 1000));

/** Whole seconds that are left until a moment of `runningTime()`. A phone that slept does not wait longer for it. */
export function useSecondsUntil(end: number): number {
  const [, draw] = useState(0);
  const seconds = secondsUntil(end);
  const isOver = seconds === 0;
  useEffect(() => {
    if (isOver) return undefined;
    const timer = setInterval(() => draw((count) => count + 1), 1000);
    return () => clearInterval(timer);
  }, [isOver]);
  return seconds;
}

/** "01m 05s"; under a minute "45s", unless the minutes always show. */
export function formatWait(seconds: number, hasMinutes = seconds >= 60): string {
  return `${hasMinutes ? `${twoDigits(Math.floor(seconds / 60))}m ` : ''}${twoDigits(seconds % 60)}s`;
}
