// Where the member is, and whether they still are after a wait. A leaf: everybody may use it.
import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { person } from '@/core/session/turns';

import { Navigators } from './names';
import { openOverlays } from './openOverlays';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** The stack in which the member's screens lie above each other. */
export function stack() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return root?.routes[root.index]?.state;
}

/** The tab in which the member is, or the route above the tabs; with -2 that beneath it. */
export function areaAt(position = -1): string | undefined {
  const route = stack()?.routes.at(position);
  if (route?.name !== Navigators.TAB_NAVIGATOR) return route?.name;
  return route.state?.routes[route.state.index ?? 0]?.name;
}

/** Whether the member is in this route, on whichever of its screens. */
export const isInFront = (route: string): boolean => stack()?.routes.at(-1)?.name === route;

/** Grows with what members press and the screens they go to; `turns` also with the drawers and dialogs that open. */
let turn = 0;
const turns = () => turn + openOverlays.opened();

/**
 * Gives a test for use after a wait: is the same person still chosen, and the member on the same screen? Whoever has moved
 * on is not moved again. What waits for a change of person asks `useIsFocused` or the route instead.
 */
export function holdPlace(): () => boolean {
  const place = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);
  const held = place();
  const isSamePerson = person.hold();
  return () => isSamePerson() && held === place();
}

let isAtPress = () => true;
navigationRef.addListener('state', () => {
  if (!isAtPress()) turn += 1;
});

/**
 * For a press that opens something after a wait: gives a test like `holdPlace`, which also fails once the member has
 * pressed or opened something else. The last press counts, even if the member has come back to the same screen.
 */
export function holdPress(): () => boolean {
  turn += 1;
  const own = turns();
  const isHere = (isAtPress = holdPlace());
  return () => own === turns() && isHere();
}

/** Like `holdPress`, for a press that may be made in a drawer or dialog: its test also fails once that is closed. */
export function holdOverlay(): () => boolean {
  const isHere = holdPress();
  let overlay = openOverlays.entered().at(-1);
  // What the press itself has closed is no place to be in.
  setTimeout(() => {
    if (overlay && !openOverlays.entered().includes(overlay)) overlay = undefined;
  });
  return () => isHere() && (overlay === undefined || openOverlays.entered().includes(overlay));
}

/**
 * Closes what stands above all screens once another screen opens beneath it, by a link or a notification: it would cover
 * that one. `opened` is empty while there is nothing to close.
 */
export function useCloseOnLeaving(opened: unknown, close: () => void): void {
  const latest = useRef(close);
  useEffect(() => {
    latest.current = close;
  });
  useEffect(() => {
    if (!opened) return undefined;
    const isHere = holdPlace();
    return navigationRef.addListener('state', () => {
      if (!isHere()) latest.current();
    });
  }, [opened]);
}
