import './texts';

import { useEffect, useRef } from 'react';

import type { BottomDrawerHandle } from '@/design-system';
import type { BookingKind } from '@/features/booking-core';

import { KindDrawer } from './KindDrawer';
import { drawers } from './startBooking';
import { openBooking } from './ways';

/** What stands between the wish to book and the booking's first step. */
export function BookingDrawers({ onReady }: { onReady: () => void }) {
  const kinds = useRef<BottomDrawerHandle>(null);
  const choose = (kind: BookingKind) => {
    kinds.current?.close();
    void openBooking(kind);
  };

  const start = useRef(onReady);
  useEffect(() => {
    drawers.open = (kind) => {
      if (kind) void openBooking(kind);
      else kinds.current?.open();
    };
    start.current();
    return () => {
      drawers.open = undefined;
    };
  }, []);

  return <KindDrawer modalRef={kinds} onChoose={choose} />;
}
