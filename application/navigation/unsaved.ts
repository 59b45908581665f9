// Hooks by which a screen says that something in it would be lost, is being sent, or may have arrived.
import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useLayoutEffect, useRef } from 'react';

import { goBack, useBackGuard } from './moves';
import { addWork, askBeforeLosing, closeLosingQuestion } from './openWork';

/**
 * For screens and flows in which the member types, chooses or attaches something. If another screen is opened from
 * elsewhere, this one is not closed without a question. With `sendsNothing`, for searches and web pages, whoever signs
 * off or whose session runs out doesn't read that something is lost.
 */
export function useHalfDone(isHalfDone: boolean | (() => boolean), sendsNothing = false): void {
  const key = useContext(NavigationRouteContext)?.key;
  useEffect(
    () => (key === undefined ? undefined : addWork({ key, isHalfDone, sendsNothing })),
    [key, isHalfDone, sendsNothing],
  );
}

/** The way back from a form. If the member has changed something, they are asked first. */
export const leaveForm = (): void => askBeforeLosing(goBack);

/**
 * For forms. If the member has changed something, they are asked before the form is closed: by its own arrow, which
 * calls `leaveForm`, by the phone's way back, or from elsewhere.
 */
export function useUnsaved(isChanged: boolean): void {
  useHalfDone(isChanged);
  useBackGuard(isChanged ? leaveForm : undefined);
}

/**
 * For a screen that has sent something without getting an answer. `doubt` says that it may have arrived, and where to
 * look. A member who leaves reads that, and not that their changes would be lost.
 */
export function useDoubt(doubt: string | undefined | false): void {
  const key = useContext(NavigationRouteContext)?.key;
  useEffect(() => (key === undefined || !doubt ? undefined : addWork({ key, isHalfDone: true, doubt })), [key, doubt]);
}

/**
 * For a screen that is sending something. Until the outcome is known, the header's buttons, the phone's way back and
 * `goTo` ask the member to wait. They can leave all the same, by `leave`, which otherwise goes one screen back.
 * `<Layout isBusy>` and `<Layout isSaving>` do this for their screens.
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
      // The request has ended, so the question whether to wait is closed. The member reads the outcome on the screen.
      closeLosingQuestion();
    };
  }, [key, isUnderWay, isStep]);
  useBackGuard(isUnderWay ? goBack : undefined);
}
