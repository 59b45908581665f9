import { useCallback, useRef, useState } from 'react';

import { useLeave } from '@/navigation/place';

const HIGHLIGHT_TIME = 800;

/**
 * Shows a tapped card as chosen for a moment before its action starts. Of several taps the first one counts, and none for
 * a member who has left by then.
 */
export function useSelectionTransition<Item>() {
  const [selectedTransitionItem, setItem] = useState<Item>();
  const [transitionItemDisabled, setDisabled] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useLeave(
    useCallback(() => {
      clearTimeout(timer.current);
      timer.current = undefined;
      setDisabled(false);
    }, []),
  );

  const handleAssignTransitionItem = (item: Item) => {
    if (!timer.current) setItem(item);
  };

  const handleTransitionItemTap = (action: () => unknown) => {
    if (timer.current) return;
    setDisabled(true);
    timer.current = setTimeout(() => {
      timer.current = undefined;
      setDisabled(false);
      void action();
    }, HIGHLIGHT_TIME);
  };

  return { selectedTransitionItem, handleAssignTransitionItem, transitionItemDisabled, handleTransitionItemTap };
}
