import { useState } from 'react';

/** A page that ends sooner than this would only end again. */
const SHORT_LIFE = 10_000;

/** Phones short of memory end a web page, in the background first, and leave a blank one: it is opened anew by its `key`. */
export function useWebLife(onFail?: () => void) {
  const [begunAt, setBegunAt] = useState(Date.now);
  const revive = () => {
    if (Date.now() - begunAt < SHORT_LIFE) onFail?.();
    else setBegunAt(Date.now());
  };
  return { key: begunAt, onEnd: { onContentProcessDidTerminate: revive, onRenderProcessGone: revive } };
}
