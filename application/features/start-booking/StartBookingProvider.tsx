import { useEffect, useState, type ReactNode } from 'react';

import { showUnexpectedError } from '@/core/feedback';

import { drawers } from './startBooking';

/** Holds the drawers with which a booking begins, above all screens. Their code comes when one is first opened. */
export function StartBookingProvider({ children }: { children?: ReactNode }) {
  const [code, setCode] = useState<typeof import('./BookingDrawers')>();
  const [first, setFirst] = useState<() => void>();

  useEffect(() => {
    if (code) return undefined;
    const fetchFor = (open: () => void) => {
      setFirst(() => open);
      import('./BookingDrawers').then(setCode, () => showUnexpectedError());
    };
    drawers.askKind = () => fetchFor(() => drawers.askKind?.());
    drawers.confirm = (request) => fetchFor(() => drawers.confirm?.(request));
    drawers.confirmBooking = (...booking) => fetchFor(() => drawers.confirmBooking?.(...booking));
    return () => {
      drawers.askKind = undefined;
      drawers.confirm = undefined;
      drawers.confirmBooking = undefined;
    };
  }, [code]);

  return (
    <>
      {children}
      {code && <code.BookingDrawers onReady={first} />}
    </>
  );
}
