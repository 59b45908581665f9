import { RegisterEvent } from '@/core/reporting';
import { session } from '@/core/session';
import { t, type TextKey } from '@/core/translations';
import { QuestionDialog } from '@/design-system';
import {
  BookingOrigin,
  BookingType,
  ScheduleStepsNames,
  ScheduleTaggingEnum,
  ScheduleTaggingVariables,
} from '@/features/booking-core';
import { refreshSchedules } from '@/features/schedules';

import { useBooking, useStep, type BookingState, type Step } from '../flow';

interface Props {
  visible: boolean;
  /** By its back button, or by the icon of its title. */
  onClose: (isByButton: boolean) => void;
  onConfirm: () => void;
}

const questions: Partial<Record<string, TextKey>> = {
  HEALTH: 'SCHEDULE.WANT_DISCARD_MEDICAL',
  ODONTO: 'SCHEDULE.WANT_DISCARD_MEDICAL',
  TELECONSULTATION: 'SCHEDULE.WANT_DISCARD_TELE',
};

/** What is given up: nobody is to fear for an appointment that stands, or to take one for lost that may be made. */
function wordsFor({ unclear, schedulingType, scheduleData }: BookingState): [heading: TextKey, text: TextKey] {
  if (unclear?.isDenied === false) return ['REQUEST_SCHEDULE.NO_CONFIRMATION.TITLE', 'SCHEDULE.LEAVE_UNCONFIRMED'];
  if (scheduleData.codeSchedule) return ['SCHEDULE.LEAVE_MOVE.TITLE', 'SCHEDULE.LEAVE_MOVE.TEXT'];
  return ['SCHEDULE.DISCARD_SCHEDULE', questions[schedulingType] ?? 'SCHEDULE.WANT_DISCARD_EXAM'];
}

const labels: Partial<Record<Step, string>> = {
  choice: ScheduleStepsNames.SPECIALTY,
  neighborhoods: ScheduleStepsNames.NEIGHBORHOOD,
  units: ScheduleStepsNames.PROVIDER,
  hours: ScheduleStepsNames.PROFESSIONAL,
};

const logLeaving = ({ schedulingType, scheduleData }: BookingState, step: Step) =>
  RegisterEvent(ScheduleTaggingEnum.DISCARDED_SCHEDULING, {
    [ScheduleTaggingEnum.CURRENT_STEP]: labels[step],
    specialty_name: scheduleData.specialty?.dsEspecialidade,
    beneficiary_card: session().selectedBeneficiary?.cdUsuarioC,
    [ScheduleTaggingVariables.BOOKING_ORIGIN]: BookingOrigin[schedulingType],
    [ScheduleTaggingVariables.BOOKING_TYPE]: BookingType[schedulingType],
  });

/** Asks before a booking is given up. */
export function LeaveDialog({ visible, onClose, onConfirm }: Props) {
  const booking = useBooking((state) => state);
  const step = useStep();
  const isCounted = booking.flow.rules.isCountedInFull(step);
  const [heading, text] = wordsFor(booking);
  return (
    <QuestionDialog
      visible={visible}
      title={t('COMMON.CONFIRM_ACTION')}
      iconType="confirm"
      heading={t(heading)}
      headingWeight={600}
      text={t(text)}
      dismissable={!isCounted}
      onDismiss={() => onClose(false)}
      onCancel={() => onClose(true)}
      cancelLabel={t('COMMON.NO_AND_BACK')}
      onConfirm={() => {
        onConfirm();
        // It may be made by now: whoever leaves finds what there is.
        if (booking.unclear) void refreshSchedules();
        if (isCounted) void logLeaving(booking, step);
      }}
    />
  );
}
