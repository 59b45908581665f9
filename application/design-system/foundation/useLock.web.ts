import { useLayoutEffect } from 'react';

import type { Lockable } from './useLock';

export function useLock(area: Lockable, isLocked: boolean) {
  useLayoutEffect(() => {
    (area.current as unknown as HTMLElement | null)?.toggleAttribute('inert', isLocked);
  }, [area, isLocked]);
}
