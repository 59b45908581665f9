import { useRef, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { holdOverlay } from '@/navigation/place';

/**
 * For a press that opens something after the back end has been asked. `find` asks, and returns a function that opens
 * it. That function is called only for a member who still waits: the same person is chosen, they are on the same screen
 * or in the same drawer, and they have pressed nothing else since. If `find` fails, such a member gets the error dialog,
 * or what `tellFailure` opens in its place. Never use this for a press that sends something, since a second press asks
 * again: `useOneAtATime` is for that. Where a dialog says meanwhile that it loads, `hold` is `holdPlace`: that dialog holds
 * back every other press.
 */
export function useOpening<Asked extends unknown[]>(
  find: (...asked: Asked) => Promise<(() => unknown) | undefined>,
  tellFailure: () => void = showUnexpectedError,
  hold: () => () => boolean = holdOverlay,
) {
  const lastPress = useRef(0);
  const [isOpening, setIsOpening] = useState(false);

  const open = async (...asked: Asked): Promise<void> => {
    const press = (lastPress.current += 1);
    const isLast = () => press === lastPress.current;
    const isHere = hold();
    setIsOpening(true);
    try {
      const goOn = await find(...asked);
      if (isLast() && isHere()) await goOn?.();
    } catch (error) {
      SendError(error);
      if (isLast() && isHere()) tellFailure();
    } finally {
      if (isLast()) setIsOpening(false);
    }
  };
  return {
    open: (...asked: Asked) => void open(...asked),
    isOpening,
    /** For another button beside this one: the member has decided otherwise, so nothing opens any more. */
    drop: () => {
      lastPress.current += 1;
      setIsOpening(false);
    },
  };
}
