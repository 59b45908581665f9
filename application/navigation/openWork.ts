// Knows what would be lost if a screen were closed now, what is being sent and what may have arrived. Asks the member
// before they leave it.
import { holdPlace, navigationRef, stack } from './place';

interface OpenRoute {
  key?: string;
  name: string;
  state?: { routes: readonly unknown[] };
}

interface Work {
  /** The key of the route whose screen has said this. */
  key: string;
  isHalfDone: boolean | (() => boolean);
  /** It is a search or a web page, from which the app sends nothing. It keeps its place, but has no entries to lose. */
  sendsNothing?: boolean;
  /** Set only while something is being sent. It leads the member away all the same, if they want that. */
  leave?: () => void;
  /**
   * What is being sent is only a step, after which more has to follow. If the member leaves now, nothing has been asked
   * for yet.
   */
  isStep?: boolean;
  /** Set if something was sent and nobody knows whether it arrived. The text says so, and where to look. */
  doubt?: string;
}

const openWork = new Set<Work>();

/** Called by the hooks of `unsaved.ts`. Returns the function that takes the entry away. */
export function addWork(work: Work): () => void {
  openWork.add(work);
  return () => void openWork.delete(work);
}

const holds = (route: OpenRoute, key: string): boolean =>
  route.key === key || (route.state?.routes ?? []).some((inner) => holds(inner as OpenRoute, key));

/**
 * What would be lost, or is being sent, on the screens of these routes. If what stands there half-done may already have
 * arrived, the entries that say so take its place.
 */
export const workIn = (routes: readonly OpenRoute[] = []): Work[] =>
  routes.flatMap((route) => {
    const work = [...openWork].filter(
      ({ key, isHalfDone }) => (typeof isHalfDone === 'function' ? isHalfDone() : isHalfDone) && holds(route, key),
    );
    const doubts = work.filter(({ doubt }) => doubt);
    const others = work.filter(({ doubt }) => !doubt);
    const isHalfDone = others.length > 0 && !others.some(({ leave }) => leave);
    return isHalfDone && doubts.length > 0 ? doubts : others;
  });

/**
 * What the member is about to leave: something half-done, something that is being sent, a step of it, or something that
 * may have arrived.
 */
export type Left = 'halfDone' | 'underWay' | 'step' | { doubt: string };

const leftWith = (work: readonly Work[]): Left => {
  const underWay = work.filter(({ leave }) => leave);
  if (underWay.length > 0) return underWay.some(({ isStep }) => !isStep) ? 'underWay' : 'step';
  const doubt = work.every((one) => one.doubt) && work[0]?.doubt;
  return doubt ? { doubt } : 'halfDone';
};

/** What the member has entered or sent on the open screens together. Undefined if nothing would be missed. */
export function leftOpen(): Left | undefined {
  const work = workIn(stack()?.routes).filter(({ sendsNothing }) => !sendsNothing);
  return work.length > 0 ? leftWith(work) : undefined;
}

const unasked = {
  /** Asks the member, and calls `goOn` if they want to leave. */
  ask: (goOn: () => void, _left: Left): void => goOn(),
  close: (): void => undefined,
};
const question = { ...unasked };

/** Called by the component that shows the question. Until then, nobody is asked. */
export function connectLosingQuestion(asked: typeof unasked): () => void {
  Object.assign(question, asked);
  return () => void Object.assign(question, unasked);
}

export const closeLosingQuestion = (): void => question.close();

/** Milliseconds after which a screen whose request has ended no longer counts as sending. */
const MOMENT = 300;

/** Calls `goOn` at once if there is nothing to lose. Otherwise the member is asked first. */
export function askFor(work: Work[], goOn: () => void): void {
  if (work.length === 0) goOn();
  else if (!work.some(({ leave }) => leave)) question.ask(goOn, leftWith(work));
  else {
    // The screen may lead on by itself when its request ends. Then there is nothing left to ask.
    const isHere = holdPlace();
    setTimeout(() => {
      const rest = work.filter((one) => openWork.has(one));
      if (rest.length > 0) question.ask(goOn, leftWith(rest));
      else if (isHere()) goOn();
    }, MOMENT);
  }
}

/**
 * For a button that gives something up. Asks the member first if the flow in front, or what lies beneath it, holds
 * something that would be lost.
 */
export function askBeforeLosing(goOn: () => void, where: 'inFront' | 'beneath' = 'inFront'): void {
  const routes = stack()?.routes ?? [];
  askFor(workIn(where === 'inFront' ? routes.slice(-1) : routes.slice(0, -1)), goOn);
}

/**
 * For a flow or a form that has a question of its own. If something may have arrived, that question would be wrong,
 * since nothing is given up; then the member gets the app's question instead.
 */
export function askToLeave(ask: () => void, leave: () => void): void {
  const left = leftWith(workIn(stack()?.routes.slice(-1)));
  if (typeof left === 'object') question.ask(leave, left);
  else ask();
}

/**
 * For buttons and keys that lead away from the screen in front. Asks the member only if that screen is sending
 * something.
 */
export function unlessUnderWay(goOn: () => void): void {
  const key = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;
  const work = [...openWork].find((one) => one.key === key && one.leave);
  if (work?.leave) question.ask(work.leave, leftWith([work]));
  else goOn();
}

/**
 * For the way back out of something that covers a screen while it works. It leads nowhere; if the screen is sending
 * something, the member reads that they have to wait.
 */
export const askToWait = (): void => unlessUnderWay(() => undefined);
