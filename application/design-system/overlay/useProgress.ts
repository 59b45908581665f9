/*
 * Animates one value between 0 and 1 as a flag flips, and tells the caller when a run gets to its
 * end.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';

type Options = { opening?: number; closing?: number; onEnd?: (shown: boolean) => void };

export const moveTo = (progress: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(progress, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });

/** Runs from 0 to 1 while something opens and back while it closes, from wherever it stands. */
export function useProgress(shown: boolean, { opening = 150, closing = opening, onEnd }: Options = {}) {
  const [progress] = useState(() => new Animated.Value(0));
  // The newest callback sits in a ref, so a caller passing a fresh function on each render doesn't
  // restart the animation.
  const end = useRef(onEnd);
  useEffect(() => {
    end.current = onEnd;
  });
  useEffect(() => {
    const animation = moveTo(progress, shown ? 1 : 0, shown ? opening : closing);
    // A run that is stopped halfway reports `finished` as false, so `onEnd` stays silent when
    // `shown` flips back early.
    animation.start(({ finished }) => finished && end.current?.(shown));
    return () => animation.stop();
  }, [progress, shown, opening, closing]);
  return progress;
}
