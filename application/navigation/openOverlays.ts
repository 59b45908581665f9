/**
 * The drawers and dialogs that are drawn, from the lowest to the topmost. Only the topmost one reacts to the Escape key
 * and the back button.
 */
let open: symbol[] = [];
/** Drawers and dialogs that are still drawn, but are closing. The member has left them. */
const leaving = new Set<symbol>();
let opened = 0;
const listeners = new Set<() => void>();
const turnListeners = new Set<() => void>();
let memberIsIn: symbol | undefined;

/**
 * Tells the listeners if the member is now in another drawer or dialog than before, or in none. If one closes beneath the
 * topmost, the member stays where they are, and nobody is told.
 */
function tellTurn() {
  const top = openOverlays.entered().at(-1);
  if (top === memberIsIn) return;
  memberIsIn = top;
  turnListeners.forEach((listener) => listener());
}

function change(next: symbol[]) {
  open = next;
  listeners.forEach((listener) => listener());
  tellTurn();
}

export const openOverlays = {
  add: (id: symbol) => {
    opened += 1;
    change([...open, id]);
  },
  remove: (id: symbol) => {
    leaving.delete(id);
    change(open.filter((other) => other !== id));
  },
  markLeaving: (id: symbol, isLeaving: boolean) => {
    if (isLeaving) leaving.add(id);
    else if (leaving.delete(id)) opened += 1;
    tellTurn();
  },
  /** How many drawers and dialogs have been opened since the app was started. */
  opened: () => opened,
  isTop: (id: symbol) => open[open.length - 1] === id,
  isCovered: (id: symbol) => open.includes(id) && !openOverlays.isTop(id),
  any: () => open.length > 0,
  /** The drawers and dialogs in which the member is: those that are drawn and not closing. */
  entered: (): readonly symbol[] => open.filter((id) => !leaving.has(id)),
  /** Whether the member is in a drawer or dialog above `id`. Without an `id`: in any drawer or dialog. */
  isMemberAbove: (id?: symbol) => {
    const top = openOverlays.entered().at(-1);
    return top !== undefined && top !== id;
  },
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** Calls `listener` each time the member comes into another drawer or dialog, or begins to leave one. */
  onTurn: (listener: () => void) => {
    turnListeners.add(listener);
    return () => void turnListeners.delete(listener);
  },
};
