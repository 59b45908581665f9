import { AppState } from 'react-native';

type Listener = (away: number) => void;

const listeners = new Set<Listener>();
let left: { date: number; running: number } | undefined;
let departures = 0;
/** Milliseconds in which the phone slept, as `performance.now()` stands still then on many phones. */
let slept = 0;

function follow(state: string): void {
  // The phone's own dialogs make the app "inactive" for a moment. The member hasn't left it then.
  if (state === 'background' && left === undefined) {
    left = { date: Date.now(), running: performance.now() };
    departures += 1;
  }
  if (state !== 'active' || left === undefined) return;
  const running = performance.now() - left.running;
  // Whoever was away may have put the phone's clock back.
  const away = Math.max(Date.now() - left.date, running);
  slept += away - running;
  left = undefined;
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
 * Phones cut off requests when the app is put away. Call this before a request. The function that it returns waits
 * until the member is back, and tells whether they were away since.
 */
export function holdFront(): () => Promise<boolean> {
  begin();
  const before = left === undefined ? departures : undefined;
  return async () => {
    if (departures === before) return false;
    if (left !== undefined) {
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
