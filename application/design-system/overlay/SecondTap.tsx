import { useEffect } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { onNewView } from '@/core/feedback';
import { runningTime } from '@/core/platform/foreground';
import { holdPresses } from '@/core/platform/presses';
import { openOverlays } from '@/navigation/openOverlays';

/** Points. Two taps count as one place if they are no further apart. */
const REACH = 48;
/** Milliseconds. Nobody can read something new and press it in less time. */
const TIME = 250;
/** A finger that comes down again within so many milliseconds taps twice. */
const DOUBLE = 300;

/** When something new came to stand under the finger. */
let cameAt = -Infinity;
/** Whether it has come since the last touch. */
let isNew = false;
let last = { x: 0, y: 0, time: -Infinity };
let isSecond = false;

holdPresses(() => isSecond);

/**
 * Judges each touch as it begins: the second half of a double tap would press what the first half has only just brought.
 * A slow phone hears of that half long after the finger came down, so the touches' own times count too.
 * The touch itself is left to whatever lies there, so that it can still scroll.
 */
export function noteTap({ nativeEvent: { pageX: x, pageY: y, timestamp: time } }: GestureResponderEvent) {
  const isSoon = runningTime() - cameAt < TIME || (isNew && time - last.time < DOUBLE);
  isSecond = isSoon && Math.hypot(x - last.x, y - last.y) <= REACH;
  isNew = false;
  last = { x, y, time };
  return false;
}

/** Follows what comes to stand under the finger: screens, drawers and dialogs, and what lies beneath them once they leave. */
export function SecondTap() {
  useEffect(() => {
    const come = () => {
      cameAt = runningTime();
      isNew = true;
    };
    const stops = [onNewView(come), openOverlays.onTurn(come)];
    return () => stops.forEach((stop) => stop());
  }, []);
  return null;
}
