// How every move through the app is made. A leaf: it knows the route names and nothing else of the app.
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationRouteContext,
  StackActions,
  useIsFocused,
  useNavigation,
  usePreventRemove,
  type NavigationAction,
  type ParamListBase,
} from '@react-navigation/native';
import { useCallback, useContext, useEffect, useLayoutEffect, useRef } from 'react';

import { Navigators, ServicesScreens, StartScreens } from './names';
import { openOverlays } from './openOverlays';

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
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return root?.routes[root.index]?.state;
}

/** Without network the stack holds the member card itself, and no tabs. */
const isInTabs = (route: string): boolean => inTabs.has(route) && !stack()?.routeNames?.includes(route);

interface OpenRoute {
  key?: string;
  name: string;
  state?: { routes: readonly unknown[] };
}

interface Work {
  key: string;
  isHalfDone: boolean | (() => boolean);
  /** It is being sent. By this way the member leaves it all the same. */
  leave?: () => void;
  /** More has to follow: whoever leaves has sent nothing yet. */
  isStep?: boolean;
}

/** What the screens say of themselves: whether something would be lost if they were closed now, or is on its way. */
const halfDone = new Set<Work>();

/** For a screen or a flow in which the member types, chooses or attaches: nobody closes it from elsewhere unasked. */
export function useHalfDone(isHalfDone: boolean | (() => boolean)): void {
  const key = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    if (key === undefined) return undefined;
    const screen = { key, isHalfDone };
    halfDone.add(screen);
    return () => void halfDone.delete(screen);
  }, [key, isHalfDone]);
}

const holds = (route: OpenRoute, key: string): boolean =>
  route.key === key || (route.state?.routes ?? []).some((inner) => holds(inner as OpenRoute, key));

const workIn = (routes: readonly OpenRoute[] = []): Work[] =>
  [...halfDone].filter(
    ({ key, isHalfDone }) =>
      (typeof isHalfDone === 'function' ? isHalfDone() : isHalfDone) && routes.some((route) => holds(route, key)),
  );

/** The open routes that a move to `name` closes, or fills with other things. */
function replacedBy(name: string, hasScreen: boolean, params?: object): readonly OpenRoute[] {
  const routes = stack()?.routes ?? [];
  const at = routes.findLastIndex((open) => open.name === name);
  if (at < 0) return [];
  const isInFront = at === routes.length - 1;
  // The steps of the flow in front lead to each other.
  const isFilledAnew = isInFront ? !hasScreen && params !== undefined : hasScreen;
  return routes.slice(isFilledAnew && name !== Navigators.TAB_NAVIGATOR ? at : at + 1);
}

/** The tab in which the member is, or the route above the tabs; with -2 that beneath it. */
export function areaAt(position = -1): string | undefined {
  const route = stack()?.routes.at(position);
  if (route?.name !== Navigators.TAB_NAVIGATOR) return route?.name;
  return route.state?.routes[route.state.index ?? 0]?.name;
}

/** Whether the member is in this route, on whichever of its screens. */
export const isInFront = (route: string): boolean => stack()?.routes.at(-1)?.name === route;

/** What the member would leave: something half-done, something that is being sent, or a step of it. */
export type Left = 'halfDone' | 'underWay' | 'step';

const leftWith = (work: readonly Work[]): Left => {
  const underWay = work.filter(({ leave }) => leave);
  if (underWay.length === 0) return 'halfDone';
  return underWay.some(({ isStep }) => !isStep) ? 'underWay' : 'step';
};

const unasked = {
  /** Stands before half-done things are closed, or what is being sent is left. */
  ask: (goOn: () => void, _left: Left): void => goOn(),
  close: (): void => undefined,
};
const question = { ...unasked };

/** Hands down the question that stands before something is lost. */
export function connectLosingQuestion(asked: typeof unasked): () => void {
  Object.assign(question, asked);
  return () => void Object.assign(question, unasked);
}

/** So soon after an outcome its screen says that nothing is on its way any more. */
const MOMENT = 300;

function askFor(work: Work[], goOn: () => void): void {
  if (work.length === 0) goOn();
  else if (leftWith(work) === 'halfDone') question.ask(goOn, 'halfDone');
  else {
    // The outcome itself may lead on: then there is nothing to wait for, and nobody to ask.
    const isHere = holdPlace();
    setTimeout(() => {
      const rest = work.filter((one) => halfDone.has(one));
      if (rest.length > 0) question.ask(goOn, leftWith(rest));
      else if (isHere()) goOn();
    }, MOMENT);
  }
}

/** For what ends the flow in front, or whatever lies beneath it: asks first, if something there would be lost. */
export function giveUp(goOn: () => void, where: 'inFront' | 'beneath' = 'inFront'): void {
  const routes = stack()?.routes ?? [];
  askFor(workIn(where === 'inFront' ? routes.slice(-1) : routes.slice(0, -1)), goOn);
}

/**
 * For a screen that sends something, until its outcome is known: what is on its way can't be left as if it weren't. The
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
    const work = { key, isHalfDone: true, leave: () => way.current(), isStep };
    halfDone.add(work);
    return () => {
      halfDone.delete(work);
      // There is no more to wait for: the member reads what became of it.
      question.close();
    };
  }, [key, isUnderWay, isStep]);
  useBackGuard(isUnderWay ? goBack : undefined);
}

/** For the buttons and keys that lead away from the screen in front. */
export function unlessUnderWay(goOn: () => void): void {
  const key = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;
  const work = [...halfDone].find((one) => one.key === key && one.leave);
  if (work?.leave) question.ask(work.leave, leftWith([work]));
  else goOn();
}

/** For what covers a screen while something runs: nothing there leads away, unless it is being sent. */
export const askToWait = (): void => unlessUnderWay(() => undefined);

function target(route: string, screen?: string, params?: Params, thing?: unknown) {
  const own = inside(screen, thing === undefined ? params : { ...params, carried: carry(thing) });
  if (!isInTabs(route))
    return { name: route, params: screen && withStart.has(route) ? { ...own, initial: false } : own };
  // A tab keeps its first screen underneath, whichever of its screens is opened.
  const initial = screen !== undefined && withoutStart.has(screen);
  return { name: Navigators.TAB_NAVIGATOR, params: inside(route, screen ? { ...own, initial } : own) };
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

/** Opens a route above all that is open, also where it lies beneath: for a step that the member comes back to. */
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

/** Grows with what members press and the screens they go to; `turns` also with the drawers and dialogs that open. */
let turn = 0;
const turns = () => turn + openOverlays.opened();

/** Gives a test for use after a wait: is the member still where they were? Whoever has moved on is not moved again. */
export function holdPlace(): () => boolean {
  const place = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);
  const held = place();
  return () => held === place();
}

/** For what stands above all screens, while `opened` is something: it would cover what a link or a notification opens meanwhile. */
export function useOverPlace(opened: unknown, close: () => void): void {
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

let isAtPress = () => true;
navigationRef.addListener('state', () => {
  if (!isAtPress()) turn += 1;
});

/**
 * The same for a press that opens something after a wait. The last one counts: whoever has turned to something else since
 * wants nothing of it any more, also when they are back.
 */
export function holdPress(): () => boolean {
  turn += 1;
  const own = turns();
  const isHere = (isAtPress = holdPlace());
  return () => own === turns() && isHere();
}

/** The same for a press that may be made in a drawer or dialog: whoever closes that wants nothing of it any more. */
export function holdOverlay(): () => boolean {
  const isHere = holdPress();
  let overlay = openOverlays.entered().at(-1);
  // What the press itself has closed is no place to be in.
  setTimeout(() => {
    if (overlay && !openOverlays.entered().includes(overlay)) overlay = undefined;
  });
  return () => isHere() && (overlay === undefined || openOverlays.entered().includes(overlay));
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

/** The same for a button in a flow that is over: only what lies beneath it may be lost. */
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
 * The same for after a wait: it closes the caller's screen, also under another one that was opened meanwhile. Whoever has left
 * it stays where they are.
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

/** The way back from a form; whoever has changed something there is asked first. */
export const leaveForm = (): void => giveUp(goBack);

/** For a form that a way back closes, the screen's own `leaveForm` or the phone's. */
export function useUnsaved(isChanged: boolean): void {
  useHalfDone(isChanged);
  useBackGuard(isChanged ? leaveForm : undefined);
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
