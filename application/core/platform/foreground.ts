import { AppState } from 'react-native';

type Listener = (away: number) => void;

const listeners = new Set<Listener>();
let leftAt: number | undefined;

function follow(state: string): void {
  // A phone's own dialogs make the app inactive for a moment: nobody has left then.
  if (state === 'background') leftAt ??= Date.now();
  if (state !== 'active' || leftAt === undefined) return;
  const away = Date.now() - leftAt;
  leftAt = undefined;
  for (const listener of [...listeners]) listener(away);
}

let isFollowing = false;

/** Tells each time that the app is in front again, with the milliseconds spent away. Gives the function that ends it. */
export function onReturn(listener: Listener): () => void {
  if (!isFollowing) AppState.addEventListener('change', follow);
  isFollowing = true;
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
