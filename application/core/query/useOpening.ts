import { useRef, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { holdOverlay } from '@/navigation/place';

/**
 * For a press that opens something for which the back end is asked first. `find` asks, and gives the way on. Only a member who
 * still waits takes it: the same person, on the same screen or in the same drawer, who has pressed nothing else since. When
 * `find` fails, such a member is told, and may press again. Whatever sends something goes by `useOneAtATime` instead: here a
 * second press asks once more.
 */
export function useOpening<Asked extends unknown[]>(
  find: (...asked: Asked) => Promise<(() => unknown) | undefined>,
  tellFailure: (again: () => void) => void = showUnexpectedError,
) {
  const lastPress = useRef(0);
  const [isOpening, setIsOpening] = useState(false);

  const open = async (...asked: Asked): Promise<void> => {
    const press = (lastPress.current += 1);
    const isLast = () => press === lastPress.current;
    const isHere = holdOverlay();
    setIsOpening(true);
    try {
      const goOn = await find(...asked);
      if (isLast() && isHere()) await goOn?.();
    } catch (error) {
      SendError(error);
      if (isLast() && isHere()) tellFailure(() => void open(...asked));
    } finally {
      if (isLast()) setIsOpening(false);
    }
  };
  return {
    open: (...asked: Asked) => void open(...asked),
    isOpening,
    /** The member wants something else: nothing opens any more. */
    drop: () => {
      lastPress.current += 1;
      setIsOpening(false);
    },
  };
}
