import { useCallback, useEffect, useRef, useState } from 'react';
import { useWindowDimensions, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView } from 'react-native';

import { useStillness } from '../../foundation/useStillness';

export interface PagerOptions {
  /** Moves on by itself, unless the member is touching it, has the focus in it or wants less motion. */
  autoPlay?: boolean;
  /** Milliseconds of rest before each such move. */
  interval?: number;
  /** Goes on with the first page after the last. */
  loop?: boolean;
  /** Called whenever another page counts as the one shown. The first is not reported at the start. */
  onIndexChange?: (index: number) => void;
}

/** Follows and moves a horizontal scroll view whose pages begin every `step` points. */
export function usePager(
  count: number,
  step: number,
  { autoPlay = false, interval = 4000, loop = false, onIndexChange }: PagerOptions = {},
) {
  const { height: windowHeight } = useWindowDimensions();
  const list = useRef<ScrollView>(null);
  const shown = useRef(0);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const isFocused = useRef(false);
  const [index, setIndex] = useState(0);
  const isStill = useStillness();

  const goTo = useCallback((page: number) => list.current?.scrollTo({ x: page * step, animated: true }), [step]);

  const pause = useCallback(() => clearInterval(timer.current), []);
  const rest = useCallback(() => {
    clearInterval(timer.current);
    if (!autoPlay || isStill || isFocused.current || count < 2) return;
    timer.current = setInterval(() => {
      const next = shown.current + 1;
      const page = next < count ? next : loop ? 0 : undefined;
      if (page === undefined) return clearInterval(timer.current);
      // Out of view it stands still, which spares the battery.
      list.current?.getNativeScrollRef()?.measureInWindow((_, top, __, height) => {
        if (top < windowHeight && top + height > 0) goTo(page);
      });
    }, interval);
  }, [autoPlay, isStill, count, goTo, interval, loop, windowHeight]);
  useEffect(() => {
    rest();
    return pause;
  }, [rest, pause]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // Browsers report neither the end of a swipe nor that of a move: each movement begins the rest anew.
    rest();
    // The next page counts once most of it is in view.
    const page = Math.min(count - 1, Math.max(0, Math.floor(nativeEvent.contentOffset.x / step + 0.4)));
    if (page === shown.current) return;
    shown.current = page;
    setIndex(page);
    onIndexChange?.(page);
  };

  const setFocused = (isIn: boolean) => () => {
    isFocused.current = isIn;
    rest();
  };

  return {
    index: Math.min(index, Math.max(0, count - 1)),
    goTo,
    scrollProps: {
      ref: list,
      onScroll,
      scrollEventThrottle: 16,
      onTouchStart: pause,
      onTouchEnd: rest,
      onTouchCancel: rest,
      onFocus: setFocused(true),
      onBlur: setFocused(false),
    },
  };
}
