// What would be lost if a screen were closed now, or is being sent from it, and the question that stands before that.
import { holdPlace, navigationRef, stack } from './place';

interface OpenRoute {
  key?: string;
  name: string;
  state?: { routes: readonly unknown[] };
}

interface Work {
  /** The route of the screen that says it. */
  key: string;
  isHalfDone: boolean | (() => boolean);
  /** Only while something is being sent: by this way the member leaves it all the same. */
  leave?: () => void;
  /** What is being sent is only a step: whoever leaves now has sent nothing yet. */
  isStep?: boolean;
}

const openWork = new Set<Work>();

/** Screens say by the hooks of `unsaved.ts` what they hold. Gives the way to take it back. */
export function addWork(work: Work): () => void {
  openWork.add(work);
  return () => void openWork.delete(work);
}

const holds = (route: OpenRoute, key: string): boolean =>
  route.key === key || (route.state?.routes ?? []).some((inner) => holds(inner as OpenRoute, key));

/** What would be lost, or is being sent, on any screen of these routes. */
export const workIn = (routes: readonly OpenRoute[] = []): Work[] =>
  [...openWork].filter(
    ({ key, isHalfDone }) =>
      (typeof isHalfDone === 'function' ? isHalfDone() : isHalfDone) && routes.some((route) => holds(route, key)),
  );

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

/** The shell hands down the question that stands before something is lost. */
export function connectLosingQuestion(asked: typeof unasked): () => void {
  Object.assign(question, asked);
  return () => void Object.assign(question, unasked);
}

export const closeLosingQuestion = (): void => question.close();

/** So soon after an outcome its screen says that nothing is being sent any more. */
const MOMENT = 300;

/** Goes on at once where no work is open, else after the member's word. */
export function askFor(work: Work[], goOn: () => void): void {
  if (work.length === 0) goOn();
  else if (leftWith(work) === 'halfDone') question.ask(goOn, 'halfDone');
  else {
    // The outcome itself may lead on: then there is nothing to wait for, and nobody to ask.
    const isHere = holdPlace();
    setTimeout(() => {
      const rest = work.filter((one) => openWork.has(one));
      if (rest.length > 0) question.ask(goOn, leftWith(rest));
      else if (isHere()) goOn();
    }, MOMENT);
  }
}

/** For a button that ends the flow in front, or whatever lies beneath it: asks first if something there would be lost. */
export function askBeforeLosing(goOn: () => void, where: 'inFront' | 'beneath' = 'inFront'): void {
  const routes = stack()?.routes ?? [];
  askFor(workIn(where === 'inFront' ? routes.slice(-1) : routes.slice(0, -1)), goOn);
}

/** For buttons and keys that lead away from the screen in front: asks only while something is being sent from it. */
export function unlessUnderWay(goOn: () => void): void {
  const key = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;
  const work = [...openWork].find((one) => one.key === key && one.leave);
  if (work?.leave) question.ask(work.leave, leftWith([work]));
  else goOn();
}

/** For the way back from what covers a screen while something runs: it leads nowhere, and says so if that is being sent. */
export const askToWait = (): void => unlessUnderWay(() => undefined);
