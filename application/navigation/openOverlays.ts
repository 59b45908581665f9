/** The drawers and dialogs on screen, lowest first. Only the last one answers Escape and the back button. */
let open: symbol[] = [];
/** Those on their way out: whoever was in them has left. */
const leaving = new Set<symbol>();
let opened = 0;
const listeners = new Set<() => void>();

function change(next: symbol[]) {
  open = next;
  listeners.forEach((listener) => listener());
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
  },
  /** How many have opened since the start. */
  opened: () => opened,
  isTop: (id: symbol) => open[open.length - 1] === id,
  isCovered: (id: symbol) => open.includes(id) && !openOverlays.isTop(id),
  any: () => open.length > 0,
  /** Those that the member is in. */
  entered: (): readonly symbol[] => open.filter((id) => !leaving.has(id)),
  /** Whether the member is in something that lies above the overlay `id`, or above the screens. */
  isMemberAbove: (id?: symbol) => {
    const top = openOverlays.entered().at(-1);
    return top !== undefined && top !== id;
  },
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
