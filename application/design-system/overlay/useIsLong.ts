/*
 * Compares the measured height of a scrolling view with that of its content; both start at 0 and
 * fill in from layout events.
 */
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** Whether what scrolls is longer than its window. */
export function useIsLong() {
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  // The spare point swallows rounding: in a window of 600, content of 601 isn't long, 602 is.
  return {
    isLong: length > room + 1,
    measure: {
      onLayout: (event: LayoutChangeEvent) => setRoom(event.nativeEvent.layout.height),
      onContentSizeChange: (_width: number, height: number) => setLength(height),
    },
  };
}
