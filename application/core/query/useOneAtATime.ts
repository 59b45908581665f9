import { useCallback, useRef, useState } from 'react';

/**
 * For what a press sends: while it is at work, `run` takes nothing else, since a second press would send it twice. Gives what
 * the work gives, and nothing for a press that came too soon.
 */
export function useOneAtATime() {
  const isAtWork = useRef(false);
  const [isBusy, setIsBusy] = useState(false);

  const run = useCallback(async <Result>(work: () => Promise<Result>): Promise<Result | undefined> => {
    if (isAtWork.current) return undefined;
    isAtWork.current = true;
    setIsBusy(true);
    try {
      return await work();
    } finally {
      isAtWork.current = false;
      setIsBusy(false);
    }
  }, []);
  return {
    run,
    /** For what the screen shows. */
    isBusy,
    /** For functions that may have been made before the work began. */
    isAtWork: () => isAtWork.current,
  };
}
