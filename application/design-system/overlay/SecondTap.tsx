import { useEffect } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { onNewView } from '@/core/feedback';
import { holdPresses } from '@/core/platform/presses';
import { openOverlays } from '@/navigation/openOverlays';

/** Points. Two taps count as one place if they are no further apart. */
const REACH = 48;
/** Milliseconds. Nobody can read something new and press it in less time. */
const TIME = 250;

/** When something new came to stand under the finger. */
let cameAt = -Infinity;
let last = { x: 0, y: 0 };
let isSecond = false;

holdPresses(() => isSecond);

/**
 * Judges each touch as it begins: the second half of a double tap would press what the first half has only just brought.
 * The touch itself is left to whatever lies there, so that it can still scroll.
 */
export function noteTap({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent) {
  isSecond = Date.now() - cameAt < TIME && Math.hypot(x - last.x, y - last.y) <= REACH;
  last = { x, y };
  return false;
}

/** Follows what comes to stand under the finger: screens, drawers and dialogs, and what lies beneath them once they leave. */
export function SecondTap() {
  useEffect(() => {
    const come = () => {
      cameAt = Date.now();
    };
    const stops = [onNewView(come), openOverlays.onTurn(come)];
    return () => stops.forEach((stop) => stop());
  }, []);
  return null;
}
