import { useState } from 'react';

import { FeatureNameEnum, isFeatureEnabled } from '@/core/toggles';
import { t } from '@/core/translations';
import { Button } from '@/design-system';
import { getQueuePermission } from '@/features/booking-core';

import { useBooking, useBookingQuery, useSteps } from '../flow';
import { AlreadyRequestScheduleModal } from './AlreadyRequestScheduleModal';

const no = { isAllowed: false, hasRequest: false };

/** Whether the member may ask to be called; nothing until that is known. A step that has something to book has no need. */
export function useRequestPermission(isNeeded: boolean) {
  const { district, specialty } = useBooking(({ scheduleData }) => scheduleData);
  const { data } = useBookingQuery(
    'queue',
    [isNeeded, district?.cdUf, district?.nmCidade, specialty?.cdEspecialidade],
    async (_, booking) => {
      const isForThem = isNeeded && booking.schedulingType === 'HEALTH' && specialty?.telemedicina !== 'S';
      return isForThem && (await isFeatureEnabled(FeatureNameEnum.PACMAN)) ? getQueuePermission(booking) : no;
    },
  );
  return isNeeded ? data : no;
}

/** Asks for an appointment, once. */
export function RequestOffer({ hasRequest }: { hasRequest: boolean }) {
  const { next } = useSteps();
  const [isTold, setIsTold] = useState(false);
  return (
    <>
      <Button mode="contained" onPress={() => (hasRequest ? setIsTold(true) : next('request'))}>
        {t('SCHEDULE.REQUEST_SCHEDULE')}
      </Button>
      <AlreadyRequestScheduleModal visible={isTold} onClose={() => setIsTold(false)} />
    </>
  );
}
