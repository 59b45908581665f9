import { useLayoutEffect } from 'react';

import { giveBack, isReaderLost, STANDING } from './leadReader.web';
import type { Lockable } from './useLock';

export function useLock(area: Lockable, isLocked: boolean) {
  useLayoutEffect(() => {
    (area.current as unknown as HTMLElement | null)?.toggleAttribute('inert', isLocked);
  }, [area, isLocked]);
}

/**
 * What is locked while something is sent loses the focus. It has it again once it is free, unless a new title, a message
 * or the member has taken it by then: after a wrong code they are back in the field.
 */
function giveBackFocus() {
  let locked: HTMLElement | undefined;
  const isLocked = (element: HTMLElement) => element.matches(':disabled') || element.closest('[inert]') !== null;
  const watch = new MutationObserver(() => {
    if (!locked || isLocked(locked)) return;
    const element = locked;
    forget();
    setTimeout(() => {
      if (isReaderLost() && element.checkVisibility() && !isLocked(element)) giveBack(element);
    }, STANDING + 100);
  });
  const forget = () => {
    locked = undefined;
    watch.disconnect();
  };
  document.addEventListener('focusin', forget);
  document.addEventListener('focusout', ({ target }) => {
    const element = target as HTMLElement;
    if (!isLocked(element)) return;
    locked = element;
    watch.observe(document, { subtree: true, attributeFilter: ['disabled', 'inert'] });
  });
}
giveBackFocus();
