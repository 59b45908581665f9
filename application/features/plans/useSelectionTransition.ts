import { useRef, useState } from 'react';

const HIGHLIGHT_TIME = 800;

/** Shows a tapped card as chosen for a moment before its action starts. Of several taps the first one counts. */
export function useSelectionTransition<Item>() {
  const [selectedTransitionItem, setItem] = useState<Item>();
  const [transitionItemDisabled, setDisabled] = useState(false);
  const isRunning = useRef(false);

  const handleAssignTransitionItem = (item: Item) => {
    if (!isRunning.current) setItem(item);
  };

  const handleTransitionItemTap = (action: () => unknown) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setDisabled(true);
    setTimeout(() => {
      isRunning.current = false;
      setDisabled(false);
      void action();
    }, HIGHLIGHT_TIME);
  };

  return { selectedTransitionItem, handleAssignTransitionItem, transitionItemDisabled, handleTransitionItemTap };
}
