// The way from code outside React to the dialogs and toasts above all screens. Their providers listen here.

/** A screen to which the error dialog offers a button. */
export type RouteTarget = { navigator: string; screen: string };

function channel<Message>() {
  const listeners = new Set<(message: Message) => void>();
  return {
    send: (message: Message) => listeners.forEach((listener) => listener(message)),
    listen: (listener: (message: Message) => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

const unexpectedError = channel<RouteTarget | undefined>();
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

/** Tells that something failed. It repeats nothing: the member presses again, on the screen below the dialog. */
export const showUnexpectedError = (target?: RouteTarget): void => unexpectedError.send(target);
export const showExpiredToken = (): void => expiredToken.send(undefined);
/** Tells that something else now stands under the member's finger, such as another screen or a page outside the app. */
export const showedNewView = (): void => newView.send(undefined);
export const onUnexpectedError = unexpectedError.listen;
export const onExpiredToken = expiredToken.listen;
export const onNewView = newView.listen;
