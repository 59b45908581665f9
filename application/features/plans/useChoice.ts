import { useCallback, useRef } from 'react';

import { abandonChoice, useSelection } from '@/core/session';

import { useLeave } from './useLeave';

type Selection = ReturnType<typeof useSelection>;

/**
 * Chooses a plan and a beneficiary, for the session or for the card without network. `choose` returns whether that was
 * done. A choice is given up when the member makes another one or leaves the screen.
 */
export function useChoice(target: Parameters<typeof useSelection>[0]) {
  const { select, ...selection } = useSelection(target);
  const running = useRef<object>(undefined);

  const abandon = useCallback(() => {
    if (running.current) abandonChoice();
    running.current = undefined;
  }, []);
  useLeave(abandon);

  const choose = useCallback(
    async (...choice: Parameters<Selection['select']>): Promise<boolean> => {
      const own = {};
      running.current = own;
      const end = () => {
        const isCurrent = running.current === own;
        if (isCurrent) running.current = undefined;
        return isCurrent;
      };
      try {
        await select(...choice);
      } catch (error) {
        if (end()) throw error;
        return false;
      }
      return end();
    },
    [select],
  );
  return { ...selection, choose, abandon };
}
