import { AppState } from 'react-native';

type Listener = (away: number) => void;

const listeners = new Set<Listener>();
let left: { date: number; running: number } | undefined;
/** How often the member has come back. */
let returns = 0;
/** Milliseconds in which the phone slept, as `performance.now()` stands still then on many phones. */
let slept = 0;

function follow(state: string): void {
  // The phone's own dialogs make the app "inactive" for a moment. The member hasn't left it then.
  if (state === 'background') left ??= { date: Date.now(), running: performance.now() };
  if (state !== 'active' || left === undefined) return;
  const running = performance.now() - left.running;
  // Whoever was away may have put the phone's clock back.
  const away = Math.max(Date.now() - left.date, running);
  slept += away - running;
  left = undefined;
  returns += 1;
  for (const listener of [...listeners]) listener(away);
}

let isFollowing = false;
function begin(): void {
  if (!isFollowing) AppState.addEventListener('change', follow);
  isFollowing = true;
}

/**
 * Milliseconds that have passed since the app was started. Use it to measure how long something lasts: unlike
 * `Date.now()` it goes on evenly when the phone's clock is corrected.
 */
export function runningTime(): number {
  begin();
  return performance.now() + slept;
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
 * Phones cut requests off when the app is put away. Call this before a request. The function that it returns tells
 * afterwards whether the member was away since; if they still are, it waits until they are back.
 */
export function holdFront(): () => Promise<boolean> {
  begin();
  const before = returns;
  return async () => {
    if (left !== undefined) {
      await new Promise<void>((goOn) => {
        const stop = onReturn(() => {
          stop();
          goOn();
        });
      });
    }
    return returns > before;
  };
}
