import { useCallback, useRef, useState } from 'react';

import { abandonChoice, useSelection } from '@/core/session';

import { useLeave } from './useLeave';

type Selection = ReturnType<typeof useSelection>;

/**
 * Chooses a plan and a beneficiary, for the session or for the card without network. `choose` returns whether that was
 * done. A choice is given up when the member makes another one or leaves the screen, or by `abandon`.
 */
export function useChoice(target: Parameters<typeof useSelection>[0]) {
  const { select, ...selection } = useSelection(target);
  const running = useRef<object>(undefined);
  const [isChoosing, setIsChoosing] = useState(false);

  const abandon = useCallback(() => {
    if (running.current) abandonChoice();
    running.current = undefined;
    setIsChoosing(false);
  }, []);
  useLeave(abandon);

  const choose = useCallback(
    async (...choice: Parameters<Selection['select']>): Promise<boolean> => {
      const own = {};
      running.current = own;
      setIsChoosing(true);
      const end = () => {
        const isCurrent = running.current === own;
        if (isCurrent) running.current = undefined;
        return isCurrent;
      };
      try {
        await select(...choice);
      } catch (error) {
        if (!end()) return false;
        setIsChoosing(false);
        throw error;
      }
      return end();
    },
    [select],
  );
  return {
    ...selection,
    choose,
    /** Takes the member back to the list. Undefined while nothing is being chosen. */
    abandon: isChoosing ? abandon : undefined,
  };
}
