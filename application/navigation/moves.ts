// How every move through the app is made. A leaf: it knows the route names and nothing else of the app.
import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native';

import { Navigators, StartScreens } from './names';

export const navigationRef = createNavigationContainerRef();

type Params = Record<string, unknown>;

/** Routes that live inside the bottom tabs; all others stand in the signed-in or signed-off stack. */
const inTabs = new Set<string>([
  Navigators.START_NAVIGATOR,
  Navigators.SERVICES_NAVIGATOR,
  Navigators.TAB_SCHEDULE_NAVIGATOR,
  Navigators.USER_CARD_NAVIGATOR,
]);

// What must not stand in a route's parameters (functions, documents, whole records) waits here under an id.
const carriedThings = new Map<string, unknown>();
let lastCarried = 0;

export function carry(thing: unknown): string {
  const id = `c${(lastCarried += 1)}`;
  carriedThings.set(id, thing);
  return id;
}

/** What `goTo` carried; gone after a reload, and a screen that finds it gone goes back. */
export function carried<T>(params: { carried?: string } | undefined): T | undefined {
  return params?.carried ? (carriedThings.get(params.carried) as T | undefined) : undefined;
}

export function dropCarried(): void {
  carriedThings.clear();
}

/** Opens a route from anywhere; `screen` is the inner screen of a navigator. */
export function goTo(route: string, screen?: string, params?: Params, thing?: unknown): void {
  if (!navigationRef.isReady()) return;
  const own = thing === undefined ? params : { ...params, carried: carry(thing) };
  const inner = screen ? { screen, params: own } : own;
  navigationRef.dispatch(
    inTabs.has(route)
      ? CommonActions.navigate({ name: Navigators.TAB_NAVIGATOR, params: { screen: route, params: inner }, pop: true })
      : CommonActions.navigate({ name: route, params: inner }),
  );
}

/** Goes back to a screen that is already open in the present stack, instead of stacking a copy. */
export function returnTo(screen: string, params?: Params): void {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.popTo(screen, params));
}

/** Ends a flow: back to the home tab's first screen. */
export function goHome(): void {
  goTo(Navigators.START_NAVIGATOR, StartScreens.START);
}

export function goBack(): void {
  if (!navigationRef.isReady()) return;
  if (navigationRef.canGoBack()) navigationRef.goBack();
  else goHome();
}
