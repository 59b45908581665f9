import { useState } from 'react';

import { FeatureNameEnum, isFeatureEnabled } from '@/core/toggles';
import { t } from '@/core/translations';
import { Button } from '@/design-system';
import { getQueuePermission } from '@/features/booking-core';

import { useBooking, useBookingQuery, useSteps } from '../flow';
import { AlreadyRequestScheduleModal } from './AlreadyRequestScheduleModal';

/** For steps that found nothing: offers to ask for an appointment, where the back end allows it. */
export function RequestOffer() {
  const { next } = useSteps();
  const { district, specialty } = useBooking(({ scheduleData }) => scheduleData);
  const [isTold, setIsTold] = useState(false);
  const { data } = useBookingQuery(
    'queue',
    [district?.cdUf, district?.nmCidade, specialty?.cdEspecialidade],
    async (_, booking) => {
      const isForThem = booking.schedulingType === 'HEALTH' && specialty?.telemedicina !== 'S';
      const isOpen = isForThem && (await isFeatureEnabled(FeatureNameEnum.PACMAN));
      return isOpen ? getQueuePermission(booking) : { isAllowed: false, hasRequest: false };
    },
  );
  if (!data?.isAllowed) return null;
  return (
    <>
      <Button mode="contained" onPress={() => (data.hasRequest ? setIsTold(true) : next('request'))}>
        {t('SCHEDULE.REQUEST_SCHEDULE')}
      </Button>
      <AlreadyRequestScheduleModal visible={isTold} onClose={() => setIsTold(false)} />
    </>
  );
}
