import { AppState } from 'react-native';

type Listener = (away: number) => void;

const listeners = new Set<Listener>();
let leftAt: number | undefined;
let departures = 0;

function follow(state: string): void {
  // A phone's own dialogs make the app inactive for a moment: nobody has left then.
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

/** Tells each time that the app is in front again, with the milliseconds spent away. Gives the function that ends it. */
export function onReturn(listener: Listener): () => void {
  begin();
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** For what phones cut off when the app is put away: tells whether that has happened since, once the member is back. */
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
