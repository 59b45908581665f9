import { useCallback, useRef, useState } from 'react';

/**
 * For a press that sends something: while the first press is at work, `run` ignores further ones, which would send it
 * twice. `run` returns the result of the work, or nothing if the press was ignored.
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
    /** Whether the work is running, for what the screen shows. */
    isBusy,
  };
}
