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
  // Timers stand still while the phone sleeps.
  const stop = onReturn(tell);
  return () => {
    clearTimeout(timer);
    stop();
  };
}

/** "yyyy-MM-dd". Draws anew when another day has begun: a screen may stay open for days. */
export const useToday = (): Day => useSyncExternalStore(onNewDay, today);
