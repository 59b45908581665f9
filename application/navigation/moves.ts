// Functions and hooks that lead from one screen to another. They know the names of the routes, and nothing else of the
// app.
import {
  CommonActions,
  NavigationRouteContext,
  StackActions,
  useIsFocused,
  useNavigation,
  usePreventRemove,
  type NavigationAction,
} from '@react-navigation/native';
import { useCallback, useContext } from 'react';

import { carry } from './carried';
import { Navigators, ServicesScreens, StartScreens } from './names';
import { navigationRef, stack } from './place';

type Params = Record<string, unknown>;

/** The routes that stand in the tabs. All others stand in the stack of the signed-in or the signed-off member. */
const inTabs = new Set<string>([
  Navigators.START_NAVIGATOR,
  Navigators.SERVICES_NAVIGATOR,
  Navigators.USER_CARD_NAVIGATOR,
]);

/** Navigators whose first screen always lies beneath, even if another of their screens is opened from outside. */
const withStart = new Set<string>([Navigators.MY_HOSPITALIZATION]);

/**
 * Screens inside a tab that lead back to where the member came from. All others lead back to the first screen of their
 * tab.
 */
const withoutStart = new Set<string>([ServicesScreens.OPERATIONAL_COST_BLOCKED]);

let isOwnMove = false;

/** Does all moves that the app makes itself. So `useBackGuard` can tell them from the phone's own way back. */
function move(action: NavigationAction): void {
  isOwnMove = true;
  try {
    navigationRef.dispatch(action);
  } finally {
    isOwnMove = false;
  }
}

/**
 * The parameters that open `screen` inside a navigator, at any depth. If that screen is open there already, it is
 * returned to.
 */
const inside = (screen: string | undefined, params: Params | undefined) =>
  screen === undefined ? params : { screen, params, pop: true };

/** Without a network the stack contains the member card itself, and no tabs. */
const isInTabs = (route: string): boolean => inTabs.has(route) && !stack()?.routeNames?.includes(route);

function target(route: string, screen?: string, params?: Params, thing?: unknown) {
  const own = inside(screen, thing === undefined ? params : { ...params, carried: carry(thing) });
  if (!isInTabs(route))
    return { name: route, params: screen && withStart.has(route) ? { ...own, initial: false } : own };
  // Below a screen that is opened inside a tab lies the tab's first screen.
  const initial = screen !== undefined && withoutStart.has(screen);
  return { name: Navigators.TAB_NAVIGATOR, params: inside(route, screen ? { ...own, initial } : own) };
}

const returnOrOpen = (name: string, params: object | undefined) => {
  const action = CommonActions.navigate(name, params, { pop: true });
  // The stack may contain a screen that the open tabs have too. Without this target the tabs would open theirs.
  return inTabs.has(name) ? { ...action, target: stack()?.key } : action;
};

/**
 * Opens a route from anywhere. `screen` is a screen inside that navigator, and `thing` is handed to it outside of the
 * parameters. If the route is already open, the member returns to it, and what lies above it is closed.
 */
export function goTo(route: string, screen?: string, params?: Params, thing?: unknown): void {
  if (!navigationRef.isReady()) return;
  const { name, params: own } = target(route, screen, params, thing);
  move(returnOrOpen(name, own));
}

/**
 * Opens a route above everything that is open, even if it is also open further below. Use it for a step from which the
 * member comes back.
 */
export function openAbove(route: string): void {
  if (navigationRef.isReady()) move({ ...StackActions.push(route), target: stack()?.key });
}

/**
 * Opens a route in place of the current one, so that nobody comes back to that. If the route is already open below, the
 * member returns to it.
 */
export function replaceWith(route: string, screen?: string, params?: Params, thing?: unknown): void {
  if (!navigationRef.isReady()) return;
  const { name, params: own } = target(route, screen, params, thing);
  const below = stack()?.routes.slice(0, -1) ?? [];
  const isOpen = below.some((open) => open.name === name);
  move(isOpen ? CommonActions.navigate(name, own, { pop: true }) : StackActions.replace(name, own));
}

/** Goes back to a screen that is already open, instead of opening it once more. */
export function returnTo(screen: string, params?: Params): void {
  if (navigationRef.isReady()) move(StackActions.popTo(screen, params));
}

/**
 * For going from one step of a flow to another. If the member has left the step while something was loading, nothing
 * happens.
 */
export function useStepMove(): (action: NavigationAction) => void {
  const navigation = useNavigation();
  return useCallback(
    (action) => {
      if (navigation.isFocused()) navigation.dispatch(action);
    },
    [navigation],
  );
}

/** For buttons that name the home. */
export function goHome(): void {
  goTo(Navigators.START_NAVIGATOR, StartScreens.START);
}

export function goBack(): void {
  if (!navigationRef.isReady()) return;
  if (navigationRef.canGoBack()) move(CommonActions.goBack());
  else goHome();
}

/**
 * Returns a function that closes the caller's screen after a wait, even if another screen has been opened above it
 * meanwhile. If the member has already left that screen, nothing happens.
 */
export function useWayBack(): () => void {
  const navigation = useNavigation();
  const source = useContext(NavigationRouteContext)?.key;
  return useCallback(() => {
    if (navigation.isFocused()) return goBack();
    const { key, routes } = navigation.getState() ?? {};
    if (routes?.some((route, at) => at > 0 && route.key === source))
      move({ ...StackActions.pop(), source, target: key });
  }, [navigation, source]);
}

/** Closes the whole flow in front, however many steps it has. The member is back where it began. */
export function leaveFlow(): void {
  const open = stack();
  if (open && open.routes.length > 1) move({ ...StackActions.pop(), target: open.key });
  else goHome();
}

let lastAnswered: NavigationAction | undefined;

/**
 * Lets the phone's back button and gesture call `onBack`, while this screen is the one that the member sees. If there
 * are several guards in a screen, the innermost one is called.
 */
export function useBackGuard(onBack?: () => void): void {
  const navigation = useNavigation();
  usePreventRemove(useIsFocused() && onBack !== undefined, ({ data: { action } }) => {
    if (action === lastAnswered) return;
    lastAnswered = action;
    // The app's own move may belong to a stack around this one. Sent from here, it would go to the wrong one.
    if (isOwnMove) navigationRef.dispatch(action);
    else if (!['GO_BACK', 'POP'].includes(action.type)) navigation.dispatch(action);
    else onBack?.();
  });
}
