// The way from code outside React to the dialogs and toasts above all screens. Their providers listen here.

/** A screen to which the error dialog offers a button. */
export type RouteTarget = { navigator: string; screen: string };
/** What the error dialog offers: a screen to go to, or a function that makes the failed request again. */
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
  /** Called when the dialog has closed and the request was not made again. */
  onGivenUp?: () => void;
  /** What the back end says to the member. */
  reason?: string;
}

const unexpectedError = channel<UnexpectedError>();
const expiredToken = channel<undefined>();
const newView = channel<undefined>();

let isHushed = false;
/**
 * For an answer that came too late, because another person has been chosen meanwhile. Whatever the answer leads to at
 * once shows no error dialog and no toast: the next person must not read it.
 */
export function hushErrors(): void {
  isHushed = true;
  setTimeout(() => {
    isHushed = false;
  });
}
export const areErrorsHushed = (): boolean => isHushed;

export const showUnexpectedError = (remedy?: Remedy, onGivenUp?: () => void, reason?: string): void => {
  if (unexpectedError.isHeard()) unexpectedError.send({ remedy, onGivenUp, reason });
  else onGivenUp?.();
};
export const showExpiredToken = (): void => expiredToken.send(undefined);
/** Tells that something else now stands under the member's finger, such as another screen or a page outside the app. */
export const showedNewView = (): void => newView.send(undefined);
export const onUnexpectedError = unexpectedError.listen;
export const onExpiredToken = expiredToken.listen;
export const onNewView = newView.listen;
