import { useAuth, useSuspendedContract } from '@/core/session';
import { t, type TextKey } from '@/core/translations';
import { PlanTypes } from '@/core/vocabulary';
import { useScheduleCards } from '@/features/schedules';

import { ScheduleList } from './ScheduleList';
import { useBookingOffer } from './useBookingOffer';
import { useHasTabs, useUpcoming } from './useSchedules';

/** The appointments to come. */
export function MySchedules() {
  const { selectedBeneficiary } = useAuth();
  const { isSuspended } = useSuspendedContract();
  const upcoming = useUpcoming();
  const hasTabs = useHasTabs();
  const onBook = useBookingOffer();
  const { renderCard, drawers } = useScheduleCards(upcoming.schedules, { isV1: true });
  const isDental = selectedBeneficiary?.tipoPlanoC === PlanTypes.ODONTO;

  const subtitle = (): TextKey => {
    if (isSuspended) return 'SUSPENDED_CONTRACT.EMPTY_SCHEDULE_MESSAGE';
    if (!onBook) return 'MY_SCHEDULE.DENTAL_SCHEDULE_DISABLED';
    return isDental ? 'MY_SCHEDULE.CAN_SCHEDULE_CONSULTATION' : 'MY_SCHEDULE.CAN_SCHEDULE_CONSULTATION_OR_EXAM';
  };
  return (
    <ScheduleList
      {...upcoming}
      notice={hasTabs ? 'MY_SCHEDULE.TELEHEALTH_DOCUMENTS.SCHEDULE_LIST_INFO' : undefined}
      empty={{ icon: 'calendar-alert', title: t('MY_SCHEDULE.NO_HAVE_APPOINTMENTS'), text: t(subtitle()) }}
      failure="MY_SCHEDULE.ERROR_LOADING_NEXT_APPOINTMENTS"
      hasNoRetry={!onBook}
      onBook={onBook}
      renderCard={renderCard}
    >
      {drawers}
    </ScheduleList>
  );
}
