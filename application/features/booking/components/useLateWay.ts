import { useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { holdOverlay } from '@/navigation/place';

/** A way that has to be asked for first. `close` puts away what offered it; whoever has gone on meanwhile stays where they are. */
export function useLateWay(find: () => Promise<() => void>, close?: () => void) {
  const [isOpening, setIsOpening] = useState(false);
  const open = async () => {
    const isHere = holdOverlay();
    setIsOpening(true);
    try {
      const go = await find();
      if (isHere()) {
        close?.();
        go();
      }
    } catch (error) {
      SendError(error);
      if (isHere()) showUnexpectedError(open);
    }
    setIsOpening(false);
  };
  return { isOpening, open: () => void open() };
}
