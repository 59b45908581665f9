import { useEffect } from 'react';

import { RegisterEvent } from '@/core/reporting';
import { t, type TextKey } from '@/core/translations';
import { QuestionDialog } from '@/design-system';
import { ScheduleTaggingEnum } from '@/features/booking-core';

import { useBooking, useStep } from '../flow';

/** The parts of a booking that the member can change. */
export const ScheduleTypeModal = {
  PLAN_BENEFICIARY: 'PlanBeneficiary',
  LOCATION: 'Location',
  SPECIALTY: 'Specialty',
  PROVIDER: 'Provider',
  EXAM: 'Exam',
  NEIGHBORHOOD: 'Neighborhood',
} as const;
export type ScheduleTypeModal = (typeof ScheduleTypeModal)[keyof typeof ScheduleTypeModal];

type Wording = Record<'title' | 'heading' | 'text', TextKey>;

const unit: Wording = {
  title: 'SCHEDULE.CHANGE_UNIT',
  heading: 'SCHEDULE.CONFIRM_UNIT',
  text: 'SCHEDULE.SELECT_NEW_UNIT',
};
const wordings: Record<ScheduleTypeModal, Wording> = {
  PlanBeneficiary: {
    title: 'SCHEDULE.CHANGE_BENEFICIARY_PLAN',
    heading: 'SCHEDULE.CONFIRM_BENEFICIARY_PLAN',
    text: 'SCHEDULE.SELECT_BENEFICIARY_PLAN',
  },
  Location: {
    title: 'COMMON.WARNING',
    heading: 'SCHEDULE.CONFIRM_TO_CONTINUE',
    text: 'SCHEDULE.CHANGE_LOCATION_CONFIRMATION_TEXT',
  },
  Specialty: {
    title: 'SCHEDULE.CHANGE_SPECIALTY',
    heading: 'SCHEDULE.CONFIRM_SPECIALTY',
    text: 'SCHEDULE.SELECT_SPECIALTY',
  },
  Exam: { title: 'SCHEDULE.CHANGE_EXAM', heading: 'SCHEDULE.CONFIRM_EXAM', text: 'SCHEDULE.SELECT_EXAM' },
  Provider: unit,
  Neighborhood: unit,
};

type Events = Record<'shown' | 'cancelled' | 'confirmed', keyof typeof ScheduleTaggingEnum> & {
  dismissed?: keyof typeof ScheduleTaggingEnum;
};
const events: Events = {
  shown: 'SHOW_WARNING_MODAL',
  cancelled: 'CANCEL_WARNING_MODAL',
  confirmed: 'CONFIRM_WARNING_MODAL',
};
const eventsOfUnits: Events = {
  shown: 'SHOW_CHANGE_CARE_LOCATION_MODAL',
  cancelled: 'CLICK_CANCEL_CHANGE_CARE_LOCATION',
  dismissed: 'CLICK_CLOSE_CHANGE_CARE_LOCATION_MODAL',
  confirmed: 'CLICK_CONFIRM_CHANGE_CARE_LOCATION',
};

interface Props {
  type: ScheduleTypeModal;
  visible: boolean;
  onClose: () => void;
  onConfirm: (type: ScheduleTypeModal) => void;
}

/** Warns members before a change that they have to go through the next steps once more. */
export function ChangeDialog({ type, visible, onClose, onConfirm }: Props) {
  const step = useStep();
  const isCounted = useBooking(({ flow }) => flow.rules.isCountedInFull(step));
  const { title, heading, text } = wordings[type];
  const { shown, cancelled, dismissed, confirmed } = step === 'units' ? eventsOfUnits : events;
  useEffect(() => {
    if (visible && isCounted) void RegisterEvent(ScheduleTaggingEnum[shown]);
  }, [visible, isCounted, shown]);
  const press = (action: () => void, event?: keyof typeof ScheduleTaggingEnum) => () => {
    action();
    if (isCounted && event) void RegisterEvent(ScheduleTaggingEnum[event]);
  };
  return (
    <QuestionDialog
      visible={visible}
      title={t(isCounted ? 'COMMON.WARNING' : title)}
      iconType="confirm"
      heading={t(isCounted ? 'SCHEDULE.CONFIRM_TO_CONTINUE' : heading)}
      headingWeight={600}
      text={t(text)}
      onDismiss={press(onClose, dismissed)}
      onCancel={press(onClose, cancelled)}
      onConfirm={press(() => onConfirm(type), confirmed)}
    />
  );
}
