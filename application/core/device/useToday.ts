import { useSyncExternalStore } from 'react';

import { sharedNow } from '@/core/http';
import { onReturn } from '@/core/platform/foreground';
import { toDay, type Day } from '@/core/utils';

const today = (): Day => toDay(new Date(sharedNow()));

function onNewDay(listener: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(timer);
    const now = sharedNow();
    timer = setTimeout(tell, new Date(now).setHours(24, 0, 0, 0) - now + 50);
  };
  const tell = () => {
    listener();
    wait();
  };
  wait();
  // Timers stop while the phone sleeps, so the day is compared again when the member comes back.
  const stop = onReturn(tell);
  return () => {
    clearTimeout(timer);
    stop();
  };
}

/**
 * Today as a `Day`, "2024-03-05". The screen is drawn again when another day begins, because it may stay open for days.
 */
export const useToday = (): Day => useSyncExternalStore(onNewDay, today);
