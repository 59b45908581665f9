import { useState } from 'react';

import { queryClient } from '@/core/query';
import { FeatureNameEnum, featureQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import { Button } from '@/design-system';
import { getQueuePermission } from '@/features/booking-core';

import { useBooking, useBookingQuery, useSteps } from '../flow';
import { AlreadyRequestScheduleModal } from './AlreadyRequestScheduleModal';

const no = { isAllowed: false, hasRequest: false };

/**
 * Whether the member can ask to be called. Undefined until this is known. Steps that have something to book pass false
 * for `isNeeded`, and nobody is asked.
 */
export function useRequestPermission(isNeeded: boolean) {
  const { district, specialty } = useBooking(({ scheduleData }) => scheduleData);
  const { data } = useBookingQuery(
    'queue',
    [isNeeded, district?.cdUf, district?.nmCidade, specialty?.cdEspecialidade],
    async (_, booking) => {
      const isForThem = isNeeded && booking.schedulingType === 'HEALTH' && specialty?.telemedicina !== 'S';
      const isOn = isForThem && (await queryClient.fetchQuery(featureQuery(FeatureNameEnum.PACMAN)));
      return isOn ? getQueuePermission(booking) : no;
    },
  );
  return isNeeded ? data : no;
}

/** Opens the form by which members ask to be called. If they are already waiting for a call, it says so instead. */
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
