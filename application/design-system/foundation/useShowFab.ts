import { useCallback, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const farDown = 300;

/** Whether a way back to the top helps: far down, once the member turns upwards. It would lie on what they read on. */
export function useShowFab() {
  const [showScrollFab, setShowScrollFab] = useState(false);
  const last = useRef(0);
  const handleScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    if (y !== last.current) setShowScrollFab(y > farDown && y < last.current);
    last.current = y;
  }, []);
  return { showScrollFab, handleScroll };
}
