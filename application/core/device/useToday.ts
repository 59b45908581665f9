import { useSyncExternalStore } from 'react';

import { sharedNow } from '@/core/http';
import { onReturn } from '@/core/platform/foreground';
import { twoDigits } from '@/core/utils';

function today(): string {
  const now = new Date(sharedNow());
  return [now.getFullYear(), twoDigits(now.getMonth() + 1), twoDigits(now.getDate())].join('-');
}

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
export const useToday = (): string => useSyncExternalStore(onNewDay, today);
