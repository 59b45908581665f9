// How every move through the app is made. A leaf: it knows the route names and nothing else of the app.
import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  useIsFocused,
  useNavigation,
  usePreventRemove,
  type NavigationAction,
  type ParamListBase,
} from '@react-navigation/native';
import { useCallback } from 'react';

import { Navigators, ServicesScreens, StartScreens } from './names';

export const navigationRef = createNavigationContainerRef<ParamListBase>();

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

/** The parameters that open `screen` inside a navigator, at any depth; a screen already open there is returned to. */
const inside = (screen: string | undefined, params: Params | undefined) =>
  screen === undefined ? params : { screen, params, pop: true };

/** The stack in which the member's screens lie above each other. */
function stack() {
  const root = navigationRef.getRootState();
  return root?.routes[root.index]?.state;
}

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

/**
 * Opens a route from anywhere; `screen` is the inner screen of a navigator. A route that is already open is returned to,
 * and what lies above it is closed.
 */
export function goTo(route: string, screen?: string, params?: Params, thing?: unknown): void {
  if (!navigationRef.isReady()) return;
  const { name, params: own } = target(route, screen, params, thing);
  const action = CommonActions.navigate(name, own, { pop: true });
  // Where the stack holds a screen that the open tabs have too, the tabs would take the move for theirs.
  move(inTabs.has(name) ? { ...action, target: stack()?.key } : action);
}

/** Puts a route in the place of the present one, so that nobody comes back to it. One that lies below is returned to. */
export function replaceWith(route: string, screen?: string, params?: Params, thing?: unknown): void {
  if (!navigationRef.isReady()) return;
  const { name, params: own } = target(route, screen, params, thing);
  const isBelow = stack()
    ?.routes.slice(0, -1)
    .some((open) => open.name === name);
  move(isBelow ? CommonActions.navigate(name, own, { pop: true }) : StackActions.replace(name, own));
}

/** Goes back to a screen that is already open, instead of stacking a copy. */
export function returnTo(screen: string, params?: Params): void {
  if (navigationRef.isReady()) move(StackActions.popTo(screen, params));
}

/** Gives a test for use after a wait: is the member still where they were? Whoever has moved on is not moved again. */
export function holdPlace(): () => boolean {
  const place = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);
  const held = place();
  return () => held === place();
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

/** Ends a flow: back to the home tab's first screen. */
export function goHome(): void {
  goTo(Navigators.START_NAVIGATOR, StartScreens.START);
}

export function goBack(): void {
  if (!navigationRef.isReady()) return;
  if (navigationRef.canGoBack()) move(CommonActions.goBack());
  else goHome();
}

/** The same for after a wait: whoever has left the caller's screen meanwhile stays where they are. */
export function useWayBack(): () => void {
  const navigation = useNavigation();
  return useCallback(() => {
    if (navigation.isFocused()) goBack();
  }, [navigation]);
}

/** Closes the open flow, however many steps it has: the member is back where it began. */
export function leaveFlow(): void {
  const open = stack();
  if (open && open.routes.length > 1) move({ ...StackActions.pop(), target: open.key });
  else goHome();
}

/** The phone's back button and gesture take the screen's own way back, while it is the one that the member sees. */
export function useBackGuard(onBack?: () => void): void {
  const navigation = useNavigation();
  usePreventRemove(useIsFocused() && onBack !== undefined, ({ data: { action } }) => {
    // The app's own moves may be meant for a stack around this one, which a step's own dispatch would mislead.
    if (isOwnMove) navigationRef.dispatch(action);
    else if (!['GO_BACK', 'POP'].includes(action.type)) navigation.dispatch(action);
    else onBack?.();
  });
}

export const deepLinking = {
  /** Opens the address that waits for the member to be able to follow it, if there is one. */
  onOpenDeepLinkingUrl: async (): Promise<void> => undefined,
  /** Whether an address from outside opened the screen that the member sees. */
  arrivedByDeepLinking: async (): Promise<boolean> => false,
};
export const useDeepLinking = () => deepLinking;

/** Hands down what knows the app's addresses. */
export function connectDeepLinking(operations: typeof deepLinking): void {
  Object.assign(deepLinking, operations);
}
