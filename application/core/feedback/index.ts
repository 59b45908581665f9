// How code outside React reaches what is drawn over all screens. Its providers listen here.

/** the way out that the dialog offers: a navigator and one of its screens */
export type RouteTarget = { navigator: string; screen: string };
/** A way out, or the request that failed, to be made once more. */
export type Remedy = RouteTarget | (() => unknown);

function channel<Message>() {
  const listeners = new Set<(message: Message) => void>();
  return {
    send: (message: Message) => listeners.forEach((listener) => listener(message)),
    isHeard: () => listeners.size > 0,
    listen: (listener: (message: Message) => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

interface UnexpectedError {
  remedy?: Remedy;
  /** The dialog has gone, and the request was not made once more. */
  onGivenUp?: () => void;
}

const unexpectedError = channel<UnexpectedError>();
const expiredToken = channel<undefined>();
const newView = channel<undefined>();

let isHushed = false;
/** What an answer leads to at once that came too late for its person is not for the next one to read: no error dialog opens, and no toast. */
export function hushErrors(): void {
  isHushed = true;
  setTimeout(() => {
    isHushed = false;
  });
}
export const areErrorsHushed = (): boolean => isHushed;

export const showUnexpectedError = (remedy?: Remedy, onGivenUp?: () => void): void => {
  if (unexpectedError.isHeard()) unexpectedError.send({ remedy, onGivenUp });
  else onGivenUp?.();
};
export const showExpiredToken = (): void => expiredToken.send(undefined);
/** Something else has come to stand under the member's finger: a screen, or a page outside the app. */
export const showedNewView = (): void => newView.send(undefined);
export const onUnexpectedError = unexpectedError.listen;
export const onExpiredToken = expiredToken.listen;
export const onNewView = newView.listen;
