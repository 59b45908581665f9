// Going somewhere: every move through the app is made here. Knows the route names and nothing else of the app.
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
import { askFor, unlessUnderWay, workIn } from './openWork';
import { navigationRef, stack } from './place';

type Params = Record<string, unknown>;

/** Routes that only the bottom tabs hold; all others stand in the signed-in or signed-off stack. */
const inTabs = new Set<string>([
  Navigators.START_NAVIGATOR,
  Navigators.SERVICES_NAVIGATOR,
  Navigators.USER_CARD_NAVIGATOR,
]);

/** Navigators whose first screen lies underneath whichever of their screens is opened. */
const withStart = new Set<string>([Navigators.MY_HOSPITALIZATION]);

/** Screens of a tab that close to wherever the member came from, not to the tab's first screen. */
const withoutStart = new Set<string>([ServicesScreens.OPERATIONAL_COST_BLOCKED]);

let isOwnMove = false;

/** Every move that the app makes itself goes through here; the others are the phone's. */
function move(action: NavigationAction): void {
  isOwnMove = true;
  try {
    navigationRef.dispatch(action);
  } finally {
    isOwnMove = false;
  }
}

/** The parameters that open `screen` inside a navigator, at any depth; a screen already open there is returned to. */
const inside = (screen: string | undefined, params: Params | undefined) =>
  screen === undefined ? params : { screen, params, pop: true };

/** Without network the stack holds the member card itself, and no tabs. */
const isInTabs = (route: string): boolean => inTabs.has(route) && !stack()?.routeNames?.includes(route);

function target(route: string, screen?: string, params?: Params, thing?: unknown) {
  const own = inside(screen, thing === undefined ? params : { ...params, carried: carry(thing) });
  if (!isInTabs(route))
    return { name: route, params: screen && withStart.has(route) ? { ...own, initial: false } : own };
  // A tab keeps its first screen underneath, whichever of its screens is opened.
  const initial = screen !== undefined && withoutStart.has(screen);
  return { name: Navigators.TAB_NAVIGATOR, params: inside(route, screen ? { ...own, initial } : own) };
}

/** The open routes that a move to `name` closes, or fills with other things. */
function replacedBy(name: string, hasScreen: boolean, params?: object) {
  const routes = stack()?.routes ?? [];
  const at = routes.findLastIndex((open) => open.name === name);
  if (at < 0) return [];
  const isInFront = at === routes.length - 1;
  // The steps of the flow in front lead to each other.
  const isFilledAnew = isInFront ? !hasScreen && params !== undefined : hasScreen;
  return routes.slice(isFilledAnew && name !== Navigators.TAB_NAVIGATOR ? at : at + 1);
}

const returnOrOpen = (name: string, params: object | undefined) => {
  const action = CommonActions.navigate(name, params, { pop: true });
  // Where the stack holds a screen that the open tabs have too, the tabs would take the move for theirs.
  return inTabs.has(name) ? { ...action, target: stack()?.key } : action;
};

/**
 * Opens a route from anywhere; `screen` is the inner screen of a navigator. A route that is already open is returned to,
 * and what lies above it is closed. Where something half-done would be lost by that, the route opens once more above it;
 * the tabs, of which there is one set, ask first.
 */
export function goTo(route: string, screen?: string, params?: Params, thing?: unknown): void {
  if (!navigationRef.isReady()) return;
  const { name, params: own } = target(route, screen, params, thing);
  const go = () => move(returnOrOpen(name, own));
  const lost = workIn(replacedBy(name, screen !== undefined, own));
  if (lost.length === 0 || name === Navigators.TAB_NAVIGATOR) askFor(lost, go);
  else move({ ...StackActions.push(name, own), target: stack()?.key });
}

/** Opens a route above all that is open, even if it also lies beneath: for a step that the member comes back to. */
export function openAbove(route: string): void {
  if (navigationRef.isReady()) move({ ...StackActions.push(route), target: stack()?.key });
}

/**
 * Puts a route in the place of the present one, so that nobody comes back to it. One that lies below is returned to, unless
 * something half-done lies between. The tabs take the place of all: they are somebody else's by then.
 */
export function replaceWith(route: string, screen?: string, params?: Params, thing?: unknown): void {
  if (!navigationRef.isReady()) return;
  const { name, params: own } = target(route, screen, params, thing);
  const below = stack()?.routes.slice(0, -1) ?? [];
  const at = below.findLastIndex((open) => open.name === name);
  const isFree = at >= 0 && (name === Navigators.TAB_NAVIGATOR || workIn(below.slice(at + 1)).length === 0);
  move(isFree ? CommonActions.navigate(name, own, { pop: true }) : StackActions.replace(name, own));
}

/** Goes back to a screen that is already open, instead of stacking a copy. */
export function returnTo(screen: string, params?: Params): void {
  if (navigationRef.isReady()) move(StackActions.popTo(screen, params));
}

/** For the moves between the steps of a flow. After a wait the caller's step may no longer be in front: then nothing moves. */
export function useStepMove(): (action: NavigationAction) => void {
  const navigation = useNavigation();
  return useCallback(
    (action) => {
      if (navigation.isFocused()) navigation.dispatch(action);
    },
    [navigation],
  );
}

/** For a button that names the home: to its first screen. A flow that ends goes by `leaveFlow`. */
export function goHome(): void {
  goTo(Navigators.START_NAVIGATOR, StartScreens.START);
}

/** For a button that names the home, in a flow that is over: only what lies beneath that flow may be lost. */
export function leaveForHome(): void {
  leaveFlow();
  goHome();
}

export function goBack(): void {
  if (!navigationRef.isReady()) return;
  if (navigationRef.canGoBack()) move(CommonActions.goBack());
  else goHome();
}

/**
 * The way back after a wait: it closes the caller's screen, even if another one was opened above it meanwhile. Whoever has
 * left the caller's screen stays where they are.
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

/** Closes the open flow, however many steps it has: the member is back where it began. */
export function leaveFlow(): void {
  const open = stack();
  if (open && open.routes.length > 1) move({ ...StackActions.pop(), target: open.key });
  else goHome();
}

let lastAnswered: NavigationAction | undefined;

/**
 * The phone's back button and gesture take the screen's own way back, while it is the one that the member sees. Of several
 * guards in one screen the innermost answers.
 */
export function useBackGuard(onBack?: () => void): void {
  const navigation = useNavigation();
  usePreventRemove(useIsFocused() && onBack !== undefined, ({ data: { action } }) => {
    if (action === lastAnswered) return;
    lastAnswered = action;
    // The app's own moves may be meant for a stack around this one, which a step's own dispatch would mislead.
    if (isOwnMove) navigationRef.dispatch(action);
    else if (!['GO_BACK', 'POP'].includes(action.type)) navigation.dispatch(action);
    else if (onBack) unlessUnderWay(onBack);
  });
}
