import { useEffect, useRef, useState, type ReactNode } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import type { BookingKind } from '@/features/booking-core';

import { drawers } from './startBooking';

/** Holds the drawers with which a booking begins, above all screens. Their code comes when they are first opened. */
export function StartBookingProvider({ children }: { children?: ReactNode }) {
  const [code, setCode] = useState<typeof import('./BookingDrawers')>();
  const wanted = useRef<{ kind?: BookingKind }>(undefined);

  useEffect(() => {
    if (code) return undefined;
    drawers.open = (kind) => {
      wanted.current = { kind };
      import('./BookingDrawers').then(setCode, () => showUnexpectedError());
    };
    return () => {
      drawers.open = undefined;
    };
  }, [code]);

  return (
    <>
      {children}
      {code && <code.BookingDrawers onReady={() => drawers.open?.(wanted.current?.kind)} />}
    </>
  );
}
