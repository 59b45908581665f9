import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import {
  analyticsLogCustomDefinition,
  customDefinitions,
  getScheduleTypeString,
  RegisterEvent,
} from '@/core/reporting';
import { session } from '@/core/session';
import { t } from '@/core/translations';
import { getFirstName, memberName } from '@/core/utils';
import { QuestionDialog } from '@/design-system';
import {
  BookingOrigin,
  BookingType,
  ScheduleCanceledValues,
  ScheduleConfirmation,
  ScheduleStepsNames,
  ScheduleTaggingEnum,
  ScheduleTaggingVariables as about,
  type Booking,
  type ScheduleSpecialty,
} from '@/features/booking-core';
import { goHome, useBackGuard } from '@/navigation/moves';

import { LeaveDialog } from '../../components/LeaveDialog';
import { useBooking, useBookingOperations, useSteps } from '../../flow';
import { chatScript } from './chatScript';
import { Conversation } from './Conversation';
import { ScheduleScriptTaggingEnum, ScheduleScriptTaggingVariables } from './events';
import { questionTree } from './questionTree';
import type { Script } from './script';

const log = (...names: (keyof typeof ScheduleScriptTaggingEnum)[]) =>
  names.forEach((name) => void RegisterEvent(ScheduleScriptTaggingEnum[name]));

/**
 * Returns the questions for the specialty that the member has pressed. If the page was loaded again, nothing is known
 * about it, and the step goes back.
 */
function useScript(
  write: (booking: Booking, specialty: ScheduleSpecialty, name: string) => Script,
): Script | undefined {
  const { now } = useBookingOperations();
  const { back } = useSteps();
  const [script] = useState(() => {
    const booking = now();
    const name = getFirstName(memberName(session().selectedBeneficiary));
    const specialty = booking.tapped ?? booking.scheduleData.specialty;
    return specialty && write(booking, specialty, name);
  });
  useEffect(() => {
    if (script) log('ENTERED_SCHEDULING_SCRIPT');
    else back();
  }, [script, back]);
  return script;
}

interface ExitProps {
  visible: boolean;
  onCancel: () => void;
  onConfirm: () => void;
  onDismiss?: () => void;
}

function ExitDialog({ visible, onCancel, onConfirm, onDismiss }: ExitProps) {
  return (
    <QuestionDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('SCHEDULE_SCRIPT.WANT_TO_EXIT')}
      headingWeight={600}
      text={t('SCHEDULE_SCRIPT.DATA_ENTERED_SO_FAR_WILL_NOT_BE_SAVED')}
      dismissable={onDismiss !== undefined}
      onDismiss={onDismiss}
      onCancel={onCancel}
      onConfirm={onConfirm}
    />
  );
}

/** Asks questions from a tree, in which each answer leads to the next question. */
export function QuestionsStep() {
  const script = useScript(questionTree);
  const { next, back } = useSteps();
  const [isAsked, setIsAsked] = useState(false);
  // The phone's back button closes the step without asking first.
  useBackGuard(() => {
    log('CLICK_GO_BACK_SCRIPT');
    back();
  });
  if (!script) return null;
  return (
    <>
      <Conversation
        script={script}
        isAsked={isAsked}
        onBack={() => setIsAsked(true)}
        onStartAgain={() => next('choice')}
        canRefuse
      />
      <ExitDialog
        visible={isAsked}
        onCancel={() => setIsAsked(false)}
        onConfirm={() => {
          log('CLICK_CLOSE_SCRIPT');
          back();
        }}
      />
    </>
  );
}

/** Lets the member chat with the back end, which decides what comes next. */
export function ChatStep() {
  const script = useScript(chatScript);
  const { back, leave } = useSteps();
  const { schedulingType, scheduleData } = useBooking((booking) => booking);
  const [asked, setAsked] = useState<'back' | 'close'>();

  useFocusEffect(
    useCallback(() => {
      void RegisterEvent(ScheduleTaggingEnum.CURRENT_STEP, {
        [about.IS_REBOOKING]: ScheduleConfirmation.NO,
        [about.SCHEDULE_TYPE]: BookingOrigin[schedulingType],
        [about.CURRENT_STEP]: ScheduleStepsNames.SCRIPT,
        [about.BOOKING_ORIGIN]: BookingOrigin[schedulingType],
        [about.BOOKING_TYPE]: BookingType[schedulingType],
      });
    }, [schedulingType]),
  );

  const logLeaving = () => {
    void RegisterEvent(ScheduleScriptTaggingEnum.CLICK_CONFIRM_DISCARD_SCRIPT, {
      [ScheduleScriptTaggingVariables.BENEFICIARY_CARD]: session().selectedBeneficiary?.cdUsuarioC,
    });
    void analyticsLogCustomDefinition(customDefinitions.ABANDON_SCHEDULE, getScheduleTypeString(schedulingType));
    void RegisterEvent(ScheduleTaggingEnum.CONFIRM_DISCARD, {
      [about.CURRENT_STEP]: ScheduleStepsNames.SCRIPT,
      [about.HAD_AVAILABLE_TIMES]: ScheduleCanceledValues.USER_NOT_ARRIVED_AVAILABLE_TIME_STEP,
      [about.SCHEDULE_TYPE]: BookingOrigin[schedulingType],
      ...(scheduleData.district?.nmCidade && { [about.CITY_SCHEDULE]: scheduleData.district.nmCidade }),
    });
  };
  if (!script) return null;
  return (
    <>
      <Conversation
        script={script}
        isAsked={asked !== undefined}
        onBack={() => {
          setAsked('back');
          log('CLICK_GO_BACK_SCRIPT', 'SCRIPT_VISUALIZED_MODAL_RETURN');
        }}
        onClose={() => {
          setAsked('close');
          log('CLICK_CLOSE_SCRIPT', 'SCRIPT_VISUALIZED_DISCARD_MODAL');
        }}
        onStartAgain={goHome}
      />
      <ExitDialog
        visible={asked === 'back'}
        onCancel={() => {
          setAsked(undefined);
          log('CLICK_CANCEL_DISCARD_SCRIPT');
        }}
        onDismiss={() => {
          setAsked(undefined);
          log('CLICK_CLOSE_MODAL_RETURN_SCRIPT');
        }}
        onConfirm={() => {
          log('CLICK_CONFIRM_RETURN_SCRIPT', 'CLICK_CANCEL_DISCARD_SCRIPT');
          back();
        }}
      />
      <LeaveDialog
        visible={asked === 'close'}
        onClose={(isByButton) => {
          setAsked(undefined);
          log(isByButton ? 'CLICK_BACK_DISCARD_SCRIPT' : 'CLICK_CLOSE_DISCARD_MODAL_SCRIPT');
        }}
        onConfirm={() => {
          leave();
          logLeaving();
        }}
      />
    </>
  );
}
