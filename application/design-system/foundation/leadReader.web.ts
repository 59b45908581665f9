import type { HostInstance } from 'react-native';

/** Where the member types or has just chosen a tab, they know where they are. */
const KEPT = 'input, textarea, [role="tab"]';

/** Milliseconds that a title has to stay before the reader is led to it. Some screens only lead on to the next one. */
export const STANDING = 200;

let timer: ReturnType<typeof setTimeout>;
let givenBack: Element | undefined;

/** Browsers focus only what can be pressed, or is marked for it. */
function focus(element: HTMLElement): void {
  if (element.tabIndex < 0 && !element.hasAttribute('tabindex')) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
}

/** Gives the focus back to what was locked or covered for a while; a title that says something new may still take it. */
export function giveBack(element: HTMLElement): void {
  givenBack = element;
  focus(element);
}

/**
 * Leads the screen reader, which follows the focus, to a text or a view; the last one that asks has it. One that is asked
 * for because the reader `isLost` leaves it alone where it has found another place.
 */
export function leadReader(view: HostInstance | null, isLost = false) {
  const element = view as unknown as HTMLElement | null;
  const before = document.activeElement;
  clearTimeout(timer);
  if (!element || (before?.matches(KEPT) && before.checkVisibility({ visibilityProperty: true }))) return undefined;
  const own = setTimeout(() => {
    const now = document.activeElement;
    // the member has moved on by themselves
    if ((isLost || (now !== before && now !== givenBack)) && !isReaderLost()) return;
    // what says something new is read only when the focus comes anew
    element.blur();
    focus(element);
  }, STANDING);
  timer = own;
  return () => clearTimeout(own);
}

/** The first text of a part, or the button that it names. Of a message it is the whole. */
export function beginningOf(view: HostInstance) {
  const isText = (element: Element) =>
    (element.firstChild?.nodeType === Node.TEXT_NODE || element.hasAttribute('aria-live')) &&
    !element.closest('[aria-hidden="true"]');
  const text = [...(view as unknown as HTMLElement).querySelectorAll('*')].find(isText);
  return (text?.closest('button, [role="radio"], [role="checkbox"]') ?? text ?? view) as unknown as HostInstance;
}

export const isReaderLost = () => !document.activeElement || document.activeElement === document.body;

/** Calls back when what had the reader is gone. */
export function onReaderLost(tell: () => void) {
  let look: ReturnType<typeof setTimeout>;
  const wait = ({ target }: FocusEvent) => {
    clearTimeout(look);
    look = setTimeout(() => {
      if (isReaderLost() && !(target as Element).isConnected) tell();
    });
  };
  document.addEventListener('focusout', wait);
  return () => {
    clearTimeout(look);
    document.removeEventListener('focusout', wait);
  };
}
