import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Whether the phone asks for less motion. */
export function useStillness(): boolean {
  const [isStill, setIsStill] = useState(false);
  useEffect(() => {
    let isCurrent = true;
    const tell = (answer: boolean) => isCurrent && setIsStill(answer);
    AccessibilityInfo.isReduceMotionEnabled().then(tell, () => undefined);
    const listener = AccessibilityInfo.addEventListener('reduceMotionChanged', tell);
    return () => {
      isCurrent = false;
      listener.remove();
    };
  }, []);
  return isStill;
}
