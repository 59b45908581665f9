import { useState } from 'react';

import { runningTime } from './foreground';

/** If a page ends within so many milliseconds, opening it again would not help. */
const SHORT_LIFE = 10_000;

/**
 * Phones that run out of memory end web pages, mostly those in the background, and leave a blank one. This gives the
 * page another `key`, which opens it again.
 */
export function useWebLife(onFail?: () => void) {
  const [begunAt, setBegunAt] = useState(runningTime);
  const revive = () => {
    if (runningTime() - begunAt < SHORT_LIFE) onFail?.();
    else setBegunAt(runningTime());
  };
  return { key: begunAt, onEnd: { onContentProcessDidTerminate: revive, onRenderProcessGone: revive } };
}
