import { useEffect } from 'react';

import { runningTime } from '@/core/platform/foreground';
import { t } from '@/core/translations';
import { openOverlays } from '@/navigation/openOverlays';
import { holdPlace } from '@/navigation/place';

import { hasNewsSince, onceStanding } from './news';
import { say } from './say';
import { useScreenInFront } from './useScreenInFront';

/**
 * Milliseconds until members hear that something loads. Most waiting ends sooner, and the reader needs the time for the
 * title.
 */
const PATIENCE = 1000;
/**
 * Milliseconds after a wait. If something else was read out by then, such as a failure or a number of results, nobody
 * needs to hear that the content is there.
 */
const MOMENT = 500;

let waits = 0;
let stopTelling = () => {};
/** Set once members have heard that something loads: whether they are still there. */
let isHere: (() => boolean) | undefined;
/** Whether they still are where they heard it last: what another screen loads is news at once. */
let wasHere: (() => boolean) | undefined;
let moment: ReturnType<typeof setTimeout>;

function holdSpot() {
  const isSameScreen = holdPlace();
  const overlay = openOverlays.entered().at(-1);
  return () => isSameScreen() && openOverlays.entered().at(-1) === overlay;
}

/** However many parts of a screen load, it is one wait. */
function beginWait(text: string): () => void {
  waits += 1;
  clearTimeout(moment);
  if (waits === 1 && !isHere) {
    stopTelling = onceStanding(
      text,
      (isNews) => {
        if (isNews || !wasHere?.()) say(text);
        isHere = wasHere = holdSpot();
      },
      PATIENCE,
    );
  }
  return () => {
    waits -= 1;
    if (waits > 0) return;
    stopTelling();
    const ended = runningTime();
    moment = setTimeout(() => {
      if (isHere?.() && text === t('COMMON.LOADING') && !hasNewsSince(ended)) say(t('COMMON.LOADED'));
      isHere = undefined;
    }, MOMENT);
  };
}

/** Lets members hear that something takes a while, and that what they waited for is there. */
export function useWaitSaid(text = t('COMMON.LOADING')): void {
  const isInFront = useScreenInFront();
  useEffect(() => (isInFront ? beginWait(text) : undefined), [isInFront, text]);
}
