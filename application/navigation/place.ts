// Knows where the member is, and whether they are still there after a wait. Everybody may use this file.
import { createNavigationContainerRef, NavigationContext, type ParamListBase } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

import { person } from '@/core/session/turns';

import { Navigators } from './names';
import { openOverlays } from './openOverlays';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** The stack that holds the screens of the member, one above the other. */
export function stack() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return root?.routes[root.index]?.state;
}

/** The name of the tab in which the member is, or of the route above the tabs. With -2 it is the one beneath. */
export function areaAt(position = -1): string | undefined {
  const route = stack()?.routes.at(position);
  if (route?.name !== Navigators.TAB_NAVIGATOR) return route?.name;
  return route.state?.routes[route.state.index ?? 0]?.name;
}

/** Whether a route is the one in front, whichever of its screens the member sees. */
export const isInFront = (route: string): boolean => stack()?.routes.at(-1)?.name === route;

/**
 * `turn` grows when the member presses something that takes `holdPress`, and when they go to another screen. `turns`
 * also grows when a drawer or dialog opens.
 */
let turn = 0;
const turns = () => turn + openOverlays.opened();

/**
 * Call this before a wait. The function that it returns tells afterwards whether the member is still on the same
 * screen, with the same person chosen. If not, don't lead them anywhere, and don't show them a dialog. Code that waits
 * for another person to be chosen can't use this: it should ask `useIsFocused` or the route.
 */
export function holdPlace(): () => boolean {
  const place = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);
  const held = place();
  const isSamePerson = person.hold();
  return () => isSamePerson() && held === place();
}

let presses = 0;
let isAtPress = () => true;
navigationRef.addListener('state', () => {
  if (!isAtPress()) turn += 1;
});

/**
 * For a press that opens something after a wait. Works like `holdPlace`, but also returns false if the member has
 * pressed or opened something else meanwhile, even if they have come back to the same screen. In components,
 * `useOpening` does all of it.
 */
export function holdPress(): () => boolean {
  turn += 1;
  presses += 1;
  const own = turns();
  const isHere = (isAtPress = holdPlace());
  return () => own === turns() && isHere();
}

/**
 * For what opens by itself after a wait, such as a question to the member. Returns a function that tells whether the
 * member is free for it: they are in no drawer or dialog, and have pressed nothing meanwhile that may still open.
 */
export function holdRest(): () => boolean {
  const own = presses;
  return () => own === presses && openOverlays.entered().length === 0;
}

/**
 * For a press inside a drawer or dialog that stays open while the member waits. Works like `holdPress`, but also
 * returns false if that drawer or dialog has been closed.
 */
export function holdOverlay(): () => boolean {
  const isHere = holdPress();
  let overlay = openOverlays.entered().at(-1);
  // If the press itself has closed the drawer or dialog, the member was not waiting in it.
  setTimeout(() => {
    if (overlay && !openOverlays.entered().includes(overlay)) overlay = undefined;
  });
  return () => isHere() && (overlay === undefined || openOverlays.entered().includes(overlay));
}

/**
 * For something that stands above all screens. Calls `close` when another screen opens beneath it, for example by a
 * notification, because it would cover that screen. `opened` is empty while there is nothing to close.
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

/** Tells that the member has left the screen: for good, or as a link opened another one above it. */
export function useLeave(onLeave: () => void): void {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    const end = navigation?.addListener('blur', onLeave);
    return () => {
      end?.();
      onLeave();
    };
  }, [navigation, onLeave]);
}
