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
  /**
   * Called when the member stays. `isByButton` says whether they pressed the button, or closed the dialog in another
   * way.
   */
  onClose: (isByButton: boolean) => void;
  onConfirm: () => void;
}

const questions: Partial<Record<string, TextKey>> = {
  HEALTH: 'SCHEDULE.WANT_DISCARD_MEDICAL',
  ODONTO: 'SCHEDULE.WANT_DISCARD_MEDICAL',
  TELECONSULTATION: 'SCHEDULE.WANT_DISCARD_TELE',
};

/** Says what the member gives up by leaving. If an appointment is only being changed, they needn't fear for it. */
function wordsFor({ schedulingType, scheduleData }: BookingState): [heading: TextKey, text: TextKey] {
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

/** Asks members before they give up a booking. */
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
        // The appointment may have been made in the meantime, so the member's list is loaded again.
        if (booking.unclear) void refreshSchedules();
        if (isCounted) void logLeaving(booking, step);
      }}
    />
  );
}
