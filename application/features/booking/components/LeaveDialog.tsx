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
  type BookingKind,
} from '@/features/booking-core';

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

const questions: Record<BookingKind, TextKey> = {
  HEALTH: 'SCHEDULE.WANT_DISCARD_MEDICAL',
  ODONTO: 'SCHEDULE.WANT_DISCARD_MEDICAL',
  TELECONSULTATION: 'SCHEDULE.WANT_DISCARD_TELE',
  EXAM: 'SCHEDULE.WANT_DISCARD_EXAM',
};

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
  return (
    <QuestionDialog
      visible={visible}
      title={t('COMMON.CONFIRM_ACTION')}
      iconType="confirm"
      heading={t('SCHEDULE.DISCARD_SCHEDULE')}
      headingWeight={600}
      text={t(questions[booking.schedulingType])}
      dismissable={!isCounted}
      onDismiss={() => onClose(false)}
      onCancel={() => onClose(true)}
      cancelLabel={t('COMMON.NO_AND_BACK')}
      onConfirm={() => {
        onConfirm();
        if (isCounted) void logLeaving(booking, step);
      }}
    />
  );
}
