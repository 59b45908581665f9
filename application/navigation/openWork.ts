// What would be lost if a screen were closed now, is being sent from it or may have arrived, and the question that stands
// before that.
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
  /** It was sent, and may have arrived: tells so, and where to look. */
  doubt?: string;
}

const openWork = new Set<Work>();

/** Screens say by the hooks of `unsaved.ts` what they hold. Gives the way to take it back. */
export function addWork(work: Work): () => void {
  openWork.add(work);
  return () => void openWork.delete(work);
}

const holds = (route: OpenRoute, key: string): boolean =>
  route.key === key || (route.state?.routes ?? []).some((inner) => holds(inner as OpenRoute, key));

/** What would be lost, or is being sent, on any screen of these routes. Of what may have arrived, nobody says that it is lost. */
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

/** What the member would leave: something half-done, something that is being sent, a step of it, or what may have arrived. */
export type Left = 'halfDone' | 'underWay' | 'step' | { doubt: string };

const leftWith = (work: readonly Work[]): Left => {
  const underWay = work.filter(({ leave }) => leave);
  if (underWay.length > 0) return underWay.some(({ isStep }) => !isStep) ? 'underWay' : 'step';
  const doubt = work.every((one) => one.doubt) && work[0]?.doubt;
  return doubt ? { doubt } : 'halfDone';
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
  else if (!work.some(({ leave }) => leave)) question.ask(goOn, leftWith(work));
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

/** For a flow or form with a question of its own: what may have arrived is not given up, and the shell's question says so. */
export function askToLeave(ask: () => void, leave: () => void): void {
  const left = leftWith(workIn(stack()?.routes.slice(-1)));
  if (typeof left === 'object') question.ask(leave, left);
  else ask();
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
