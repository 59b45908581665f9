import { useEffect, useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/** Whether nothing may move by itself: the phone asks for less motion, or reads the screen out. */
export function useStillness(): boolean {
  const wantsLess = useSetting('isReduceMotionEnabled', 'reduceMotionChanged');
  const isRead = useSetting('isScreenReaderEnabled', 'screenReaderChanged');
  // no browser tells of its screen reader
  return wantsLess || (isRead && Platform.OS !== 'web');
}

function useSetting(
  ask: 'isReduceMotionEnabled' | 'isScreenReaderEnabled',
  change: 'reduceMotionChanged' | 'screenReaderChanged',
) {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    let isCurrent = true;
    const tell = (answer: boolean) => isCurrent && setIsOn(answer);
    AccessibilityInfo[ask]().then(tell, () => undefined);
    const listener = AccessibilityInfo.addEventListener(change, tell);
    return () => {
      isCurrent = false;
      listener.remove();
    };
  }, [ask, change]);
  return isOn;
}
