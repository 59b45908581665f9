import { useEffect, useRef, useState, type ReactNode } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import type { BottomDrawerHandle } from '@/design-system';

import { conciergeDrawer } from './conciergeDrawer';

/** Holds the one drawer with the concierge's contacts, above all screens. Its code comes when it is first opened. */
export function ConciergeProvider({ children }: { children?: ReactNode }) {
  const drawer = useRef<BottomDrawerHandle>(null);
  const [code, setCode] = useState<typeof import('./ConciergeBottomDrawer')>();

  useEffect(() => {
    conciergeDrawer.current = {
      open: () => {
        if (code) drawer.current?.open();
        else import('./ConciergeBottomDrawer').then(setCode, () => showUnexpectedError());
      },
      close: () => drawer.current?.close(),
    };
    return () => {
      conciergeDrawer.current = null;
    };
  }, [code]);
  useEffect(() => {
    if (code) drawer.current?.open();
  }, [code]);

  return (
    <>
      {children}
      {code && <code.ConciergeBottomDrawer modalizeRef={drawer} />}
    </>
  );
}
