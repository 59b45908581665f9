import type { RefObject } from 'react';

import { t } from '@/core/translations';
import { BottomDrawer, type BottomDrawerHandle } from '@/design-system';

import { BookingFacts } from './BookingFacts';

/** What the booking holds so far, over the step. */
export function SummaryDrawer({ modalRef }: { modalRef: RefObject<BottomDrawerHandle | null> }) {
  return (
    <BottomDrawer
      modalRef={modalRef}
      HeaderComponent={
        <BottomDrawer.Header onClose={() => modalRef.current?.close()}>
          {t('COMMON.SCHEDULE_SUMMARY')}
        </BottomDrawer.Header>
      }
    >
      <BookingFacts />
    </BottomDrawer>
  );
}
