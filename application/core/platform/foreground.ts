import { AppState } from 'react-native';

type Listener = (away: number) => void;

const listeners = new Set<Listener>();
let leftAt: number | undefined;
let departures = 0;

function follow(state: string): void {
  // The phone's own dialogs make the app "inactive" for a moment. The member hasn't left it then.
  if (state === 'background' && leftAt === undefined) {
    leftAt = Date.now();
    departures += 1;
  }
  if (state !== 'active' || leftAt === undefined) return;
  const away = Date.now() - leftAt;
  leftAt = undefined;
  for (const listener of [...listeners]) listener(away);
}

let isFollowing = false;
function begin(): void {
  if (!isFollowing) AppState.addEventListener('change', follow);
  isFollowing = true;
}

/**
 * Calls the listener whenever the member comes back to the app, with the milliseconds that they were away. Returns the
 * function that removes it.
 */
export function onReturn(listener: Listener): () => void {
  begin();
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * Phones cut off requests when the app is put away. Call this before a request. The function that it returns waits
 * until the member is back, and tells whether they were away since.
 */
export function holdFront(): () => Promise<boolean> {
  begin();
  const before = leftAt === undefined ? departures : undefined;
  return async () => {
    if (departures === before) return false;
    if (leftAt !== undefined) {
      await new Promise<void>((goOn) => {
        const stop = onReturn(() => {
          stop();
          goOn();
        });
      });
    }
    return true;
  };
}
