import { useRef, useState } from 'react';

import { useAuth, useSuspendedContract } from '@/core/session';
import { t, type TextKey } from '@/core/translations';
import { PlanTypes } from '@/core/vocabulary';
import type { BottomDrawerHandle } from '@/design-system';
import {
  ConfirmPresence,
  ExamPreparationDrawer,
  ScheduleCard,
  openScheduleDetails,
  type ScheduleItem,
} from '@/features/schedules';

import { ScheduleList } from './ScheduleList';
import { useBookingOffer } from './useBookingOffer';
import { useUpcoming } from './useSchedules';

/** The appointments to come. */
export function MySchedules() {
  const { selectedBeneficiary } = useAuth();
  const { isSuspended } = useSuspendedContract();
  const upcoming = useUpcoming();
  const onBook = useBookingOffer();
  const confirmation = useRef<BottomDrawerHandle>(null);
  const preparation = useRef<BottomDrawerHandle>(null);
  const [selected, setSelected] = useState<ScheduleItem>();
  const [exam, setExam] = useState<ScheduleItem>();
  const isDental = selectedBeneficiary?.tipoPlanoC === PlanTypes.ODONTO;

  const subtitle = (): TextKey => {
    if (isSuspended) return 'SUSPENDED_CONTRACT.EMPTY_SCHEDULE_MESSAGE';
    if (!onBook) return 'MY_SCHEDULE.DENTAL_SCHEDULE_DISABLED';
    return isDental ? 'MY_SCHEDULE.CAN_SCHEDULE_CONSULTATION' : 'MY_SCHEDULE.CAN_SCHEDULE_CONSULTATION_OR_EXAM';
  };
  return (
    <ScheduleList
      {...upcoming}
      notice={isDental ? undefined : 'MY_SCHEDULE.TELEHEALTH_DOCUMENTS.SCHEDULE_LIST_INFO'}
      empty={{ icon: 'calendar-alert', title: t('MY_SCHEDULE.NO_HAVE_APPOINTMENTS'), subtitle: t(subtitle()) }}
      failure="MY_SCHEDULE.ERROR_LOADING_NEXT_APPOINTMENTS"
      onBook={onBook}
      renderCard={(schedule) => (
        <ScheduleCard
          schedule={schedule}
          showFooterButton
          viewDetailsAction={() => openScheduleDetails(schedule)}
          onOpenConfirmBottomDrawer={() => {
            setSelected(schedule);
            confirmation.current?.open();
          }}
          openOrientationModal={() => {
            setExam(schedule);
            preparation.current?.open();
          }}
        />
      )}
    >
      <>
        <ConfirmPresence schedule={selected} modalRef={confirmation} />
        <ExamPreparationDrawer exam={exam} modalRef={preparation} />
      </>
    </ScheduleList>
  );
}
