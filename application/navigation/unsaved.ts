// The hooks by which screens say that something in them would be lost, is being sent or may have arrived.
import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useRef } from 'react';

import { goBack, useBackGuard } from './moves';
import { addWork, askBeforeLosing, closeLosingQuestion } from './openWork';

/** For a screen or a flow in which the member types, chooses or attaches: nobody closes it from elsewhere unasked. */
export function useHalfDone(isHalfDone: boolean | (() => boolean)): void {
  const key = useContext(NavigationRouteContext)?.key;
  useEffect(() => (key === undefined ? undefined : addWork({ key, isHalfDone })), [key, isHalfDone]);
}

/** The way back from a form; whoever has changed something there is asked first. */
export const leaveForm = (): void => askBeforeLosing(goBack);

/** For a form that a way back closes, the screen's own `leaveForm` or the phone's. */
export function useUnsaved(isChanged: boolean): void {
  useHalfDone(isChanged);
  useBackGuard(isChanged ? leaveForm : undefined);
}

/**
 * For what was sent without an answer. `doubt` tells that it may have arrived, and where to look: whoever leaves what stands
 * there half-done reads that, and not that it would be lost.
 */
export function useDoubt(doubt: string | undefined | false): void {
  const key = useContext(NavigationRouteContext)?.key;
  useEffect(() => (key === undefined || !doubt ? undefined : addWork({ key, isHalfDone: true, doubt })), [key, doubt]);
}

/**
 * For a screen that sends something, until its outcome is known: what is being sent can't be left as if it weren't. The
 * header's buttons, the phone's way back and `goTo` say so; the member waits, or goes all the same by `leave`, without it
 * one screen back. `<Layout isBusy>` does this for its screen, and `<Layout isSaving>` for a step after which more follows.
 */
export function useUnderWay(isUnderWay: boolean, leave = goBack, isStep = false): void {
  const key = useContext(NavigationRouteContext)?.key;
  const way = useRef(leave);
  useEffect(() => {
    way.current = leave;
  });
  useLayoutEffect(() => {
    if (key === undefined || !isUnderWay) return undefined;
    const takeBack = addWork({ key, isHalfDone: true, leave: () => way.current(), isStep });
    return () => {
      takeBack();
      // There is no more to wait for: the member reads what became of it.
      closeLosingQuestion();
    };
  }, [key, isUnderWay, isStep]);
  useBackGuard(isUnderWay ? goBack : undefined);
}
