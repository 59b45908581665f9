// How code outside React opens the two app-wide dialogs. Their providers listen here.

/** the way out that the dialog offers: a navigator and one of its screens */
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

export const showUnexpectedError = (route?: RouteTarget): void => unexpectedError.send(route);
export const showExpiredToken = (): void => expiredToken.send(undefined);
export const onUnexpectedError = unexpectedError.listen;
export const onExpiredToken = expiredToken.listen;
