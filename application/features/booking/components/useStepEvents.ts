import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { AppState } from 'react-native';

import {
  analyticsLogCustomDefinition,
  customDefinitions,
  getScheduleTypeString,
  RegisterEvent,
} from '@/core/reporting';
import { session } from '@/core/session';
import {
  booleanToYesOrNoStr,
  BookingOrigin,
  BookingType,
  digitalUnit,
  ScheduleCanceledValues,
  ScheduleStepsNames,
  ScheduleTaggingEnum,
  ScheduleTaggingVariables as about,
  ScheduleTypeTaggingNames,
} from '@/features/booking-core';

import { useBooking, useBookingOperations, type BookingState, type Step } from '../flow';
import { choiceOf } from './titles';

/** The names of the steps in analytics. Steps without a name here don't send these events. */
export const stepLabels: Partial<Record<Step, string>> = {
  choice: ScheduleStepsNames.SPECIALTY,
  neighborhoods: ScheduleStepsNames.NEIGHBORHOOD,
  units: ScheduleStepsNames.PROVIDER,
  hours: ScheduleStepsNames.PROFESSIONAL,
  review: ScheduleStepsNames.REVIEW,
  confirmation: ScheduleStepsNames.SCHEDULE_FINISH,
};

export const hadSuggestion = (booking: BookingState) =>
  booleanToYesOrNoStr(booking.suggested?.includes(choiceOf(booking)));
/** The distance as a parameter, if the member has chosen one. */
export const distanceOf = ({ scheduleData: { filteredDistance = -1 } }: BookingState) =>
  filteredDistance >= 0 ? { [about.FILTERED_DISTANCE]: filteredDistance } : {};
/** Whether the member began with a visit and is now booking a teleconsultation. */
export const isRedirected = ({ scheduleData: { selectedProvider }, schedulingType, wasInPerson }: BookingState) =>
  selectedProvider?.name === digitalUnit.name && (schedulingType === 'HEALTH' || wasInPerson === true);

/** Tells analytics that a step is shown, for steps that have no events of their own. */
export function useShownEvent(label: string): void {
  const { now } = useBookingOperations();
  const kind = useBooking(({ schedulingType }) => schedulingType);
  useFocusEffect(
    useCallback(() => {
      void RegisterEvent(ScheduleTaggingEnum.CURRENT_STEP, {
        [about.IS_REBOOKING]: booleanToYesOrNoStr(now().scheduleData.codeSchedule !== undefined),
        [about.SCHEDULE_TYPE]: BookingOrigin[kind],
        [about.CURRENT_STEP]: label,
        [about.BOOKING_ORIGIN]: BookingOrigin[kind],
        [about.BOOKING_TYPE]: BookingType[kind],
      });
    }, [now, kind, label]),
  );
}

export function logStep(booking: BookingState, step: Step, isFirstVisit: boolean): void {
  const { schedulingType: kind, scheduleData, beforeTriage, flow } = booking;
  const { district, specialty, professional, codeSchedule, schedule } = scheduleData;
  const isRemote = kind === 'TELECONSULTATION';
  const isEnd = step === 'confirmation';
  const isCounted = flow.rules.isCountedInFull(step);
  void RegisterEvent(ScheduleTaggingEnum.CURRENT_STEP, {
    // At the end only a booking that was opened to move an appointment is told as one.
    [about.IS_REBOOKING]: booleanToYesOrNoStr((isEnd ? schedule : codeSchedule) !== undefined),
    ...(!isEnd && { [about.SCHEDULE_TYPE]: BookingOrigin[kind] }),
    [about.CURRENT_STEP]: stepLabels[step],
    [about.BOOKING_ORIGIN]: BookingOrigin[beforeTriage ? 'SCRIPT' : kind],
    [about.BOOKING_TYPE]: BookingType[kind],
    ...((isCounted || (!isEnd && step !== 'choice')) && {
      [about.HAD_SUGGESTION_SPECIALTY]: hadSuggestion(booking),
      ...distanceOf(booking),
    }),
    ...(isRedirected(booking) && { [about.BOOKING_REDIRECT]: 'true' }),
    ...(isCounted && {
      first_visit: String(isFirstVisit),
      beneficiary_card: session().selectedBeneficiary?.cdUsuarioC,
      [about.BOOKING_REDIRECT]: String(isRedirected(booking)),
      ...(!isRemote && {
        cidade_selecionada: district?.nmCidade,
        estado_selecionado: district?.cdUf,
        bairro_selecionado: district?.neighborhoods?.map((one) => one.district).join(', '),
      }),
      horario_selecionado: professional?.hour,
      [about.SELECTED_SPECIALTY]: specialty?.dsEspecialidade,
    }),
  });
}

/** Tells analytics that there are free hours. Where the step itself is counted in full, that has told the rest. */
export function logFoundHours({ flow, schedulingType: kind, scheduleData }: BookingState): void {
  const { specialty, district } = scheduleData;
  const facts = {
    [about.SCHEDULE_TYPE]: ScheduleTypeTaggingNames[kind],
    [about.SELECTED_SPECIALTY]: specialty?.dsEspecialidade,
    [about.CITY_SCHEDULE]: district?.nmCidade,
    estado_agendamento: district?.nmUf,
    [about.CURRENT_STEP]: stepLabels.hours,
  };
  void RegisterEvent(
    ScheduleTaggingEnum.FOUND_AVAILABLE_TIMES,
    flow.rules.isCountedInFull('hours') ? undefined : facts,
  );
}

/** The parameters that say what an abandoned booking was about. */
function interrupted(booking: BookingState, hasChosen = true) {
  const { schedulingType: kind, scheduleData } = booking;
  const { district, specialty, selectedProvider } = scheduleData;
  return {
    ...distanceOf(booking),
    [about.SCHEDULE_TYPE]: ScheduleTypeTaggingNames[selectedProvider?.telemedicine ? 'TELECONSULTATION' : kind],
    ...(hasChosen && { [about.SELECTED_SPECIALTY]: specialty?.dsEspecialidade }),
    ...(district?.nmCidade && { [about.CITY_SCHEDULE]: district.nmCidade }),
  };
}

/**
 * Tells analytics that a step is shown, that the member gives up the booking there, or that they leave the app.
 * `hasHours` says whether the step shows free hours. Leave it out in steps before these.
 */
export function useStepEvents(step: Step, hasHours?: boolean) {
  const { now } = useBookingOperations();
  const isFirstVisit = useRef(true);
  const hours = useRef(hasHours);
  useEffect(() => void (hours.current = hasHours), [hasHours]);
  const isExam = useBooking(({ schedulingType }) => schedulingType === 'EXAM');
  const label = isExam && step === 'neighborhoods' ? undefined : stepLabels[step];

  useFocusEffect(
    useCallback(() => {
      if (!label) return undefined;
      logStep(now(), step, isFirstVisit.current);
      isFirstVisit.current = false;
      const listener = AppState.addEventListener('change', (state) => {
        if (state === 'active' || hours.current === undefined || !now().flow.rules.isCountedInFull(step)) return;
        void RegisterEvent(ScheduleTaggingEnum.ABANDONED_SCHEDULING, {
          ...interrupted(now()),
          [about.CODE_SPECIALTY]: now().scheduleData.specialty?.cdEspecialidade,
          [about.HAD_AVAILABLE_TIMES]: booleanToYesOrNoStr(hours.current),
        });
      });
      return () => listener.remove();
    }, [label, step, now]),
  );

  return {
    logClose: () => {
      const shown = step === 'initialOptions' ? ScheduleStepsNames.CONFIRM_USER_DATA : label;
      if (!shown) return;
      const facts = now().flow.rules.isCountedInFull(step) ? undefined : { [about.CURRENT_STEP]: shown };
      void RegisterEvent(ScheduleTaggingEnum.CLICK_DISCARD, facts);
    },
    logGivenUp: () => {
      if (!label || step === 'neighborhoods') return;
      const booking = now();
      const isFull = booking.flow.rules.isCountedInFull(step);
      const hasChosen = isFull || step !== 'choice';
      void analyticsLogCustomDefinition(
        customDefinitions.ABANDON_SCHEDULE,
        getScheduleTypeString(booking.schedulingType),
      );
      void RegisterEvent(ScheduleTaggingEnum.CONFIRM_DISCARD, {
        [about.CURRENT_STEP]: label,
        ...(hasChosen && { [about.HAD_SUGGESTION_SPECIALTY]: hadSuggestion(booking) }),
        ...((isFull || step !== 'units') && {
          [about.HAD_AVAILABLE_TIMES]:
            hasHours === undefined
              ? ScheduleCanceledValues.USER_NOT_ARRIVED_AVAILABLE_TIME_STEP
              : booleanToYesOrNoStr(hasHours),
        }),
        ...interrupted(booking, hasChosen),
      });
    },
  };
}
