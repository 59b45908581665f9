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
  return (
    <QuestionDialog
      visible={visible}
      title={t('COMMON.CONFIRM_ACTION')}
      iconType="confirm"
      heading={t('SCHEDULE.DISCARD_SCHEDULE')}
      headingWeight={600}
      text={t(questions[booking.schedulingType] ?? 'SCHEDULE.WANT_DISCARD_EXAM')}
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
