import { useSyncExternalStore } from 'react';

import { onReturn } from '@/core/platform/foreground';
import { twoDigits } from '@/core/utils';

function today(): string {
  const now = new Date();
  return [now.getFullYear(), twoDigits(now.getMonth() + 1), twoDigits(now.getDate())].join('-');
}

function onNewDay(listener: () => void): () => void {
  const midnight = new Date().setHours(24, 0, 0, 0);
  const timer = setTimeout(listener, midnight - Date.now() + 50);
  // Timers stand still while the phone sleeps.
  const stop = onReturn(listener);
  return () => {
    clearTimeout(timer);
    stop();
  };
}

/** "yyyy-MM-dd". Draws anew when another day has begun: a screen may stay open for days. */
export const useToday = (): string => useSyncExternalStore(onNewDay, today);
