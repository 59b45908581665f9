import { useCallback, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const farDown = 300;

/** Whether a screen is scrolled so far that a way back to the top helps. */
export function useShowFab() {
  const [showScrollFab, setShowScrollFab] = useState(false);
  const handleScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    setShowScrollFab(nativeEvent.contentOffset.y > farDown);
  }, []);
  return { showScrollFab, handleScroll };
}
