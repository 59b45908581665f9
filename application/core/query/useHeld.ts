import { useEffect, useState } from 'react';

/** Milliseconds */
const PATIENCE = 10_000;

/** Whether the member still has to wait for something that is asked aside: nobody is held for longer than ten seconds. */
export function useHeld(isAsked: boolean): boolean {
  const [isOver, setIsOver] = useState(false);
  if (!isAsked && isOver) setIsOver(false);
  useEffect(() => {
    if (!isAsked) return undefined;
    const timer = setTimeout(() => setIsOver(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [isAsked]);
  return isAsked && !isOver;
}
