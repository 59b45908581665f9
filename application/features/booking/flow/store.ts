import { useMemo } from 'react';
import type { StoreApi } from 'zustand/vanilla';

import { createFlow } from '@/design-system';
import {
  digitalDistrict,
  digitalUnit,
  type Booked,
  type BookedAppointment,
  type Booking,
  type BookingKind,
  type BookingProviderUnit,
  type Choice,
  type NeighborhoodItem,
  type ScheduleData,
  type ScheduleDistrict,
  type ScheduleExam,
  type ScheduleProfessional,
  type ScheduleSpecialty,
} from '@/features/booking-core';

import type { BookingFlow } from './flows';

/** The booking under construction, as all steps of its flow share it. */
export interface BookingState extends Booking {
  readonly flow: BookingFlow;
  /** Of a moved appointment: where in its city the specialty or exam is offered. */
  readonly neighborhoods?: NeighborhoodItem[];
  /** The specialty that was tapped last, whose checks may still run or have stopped it. */
  tapped?: ScheduleSpecialty;
  /** The back end keeps this specialty to other channels. */
  isClosedSpecialty: boolean;
  /** What was suggested to the member, by name. */
  suggested?: readonly string[];
  /** The member's appointment of what was just chosen, which this one may replace. */
  existing?: BookedAppointment;
  /** That appointment is gone: its specialty or exam is to be checked once more. */
  recheck?: Choice;
  /** The member took a teleconsultation in place of the visit that they were about to book. */
  wasInPerson?: boolean;
  /** How often no appointment came of it: somebody else may have the hour, so the free ones are asked for anew. */
  failedTries?: number;
  /** What was sent without a clear answer: it may be an appointment by now, though nobody thinks so where `isDenied`. */
  unclear?: Booking & { isDenied: boolean };
  /** What the booking held before a triage changed it. */
  beforeTriage?: ScheduleData;
  /** What the back end made of it. */
  booked?: Booked;
}

export const bookingFlow = createFlow<BookingState>(
  ({ booked, scheduleData: { specialty, exam } }) => !booked && (specialty ?? exam) !== undefined,
);
/** A part of the booking; the step is drawn anew when it changes. */
export const useBooking = bookingFlow.useKnown;

const isNew = { codeSchedule: undefined, flExecutaSessao: undefined, schedule: undefined };

const idOf = ({ specialty, exam }: ScheduleData) =>
  [specialty?.cdEspecialidade, specialty?.subEspecialidades?.cdSubEspecialidade, exam?.cdTipoExame].join();
export const isSameChoice = (one: ScheduleData, other: ScheduleData) => idOf(one) === idOf(other);
const hourOf = ({ professional: slot, selectedProvider: unit }: ScheduleData) =>
  [unit?.code, slot?.cdPrestadorFisico, slot?.date, slot?.hour].join();
/** The same choice at the same hour of the same unit. */
export const isSameAppointment = (one: ScheduleData, other: ScheduleData) =>
  isSameChoice(one, other) && hourOf(one) === hourOf(other);

/**
 * All that may happen to a booking. Each operation works on the newest record and touches only its own fields: answers that
 * arrive meanwhile stay.
 */
export function operationsOn({ getState, setState }: StoreApi<BookingState>) {
  const change = (news: Partial<ScheduleData>) =>
    setState(({ scheduleData }) => ({ scheduleData: { ...scheduleData, ...news } }));
  const choose = (news: Pick<ScheduleData, 'specialty' | 'exam'>, existing?: BookedAppointment) => {
    const { schedulingType, scheduleData, unclear } = getState();
    const { neighborhoods: _, ...district } = scheduleData.district ?? {};
    const isSame = isSameChoice(news, scheduleData);
    // Nobody looks for an appointment among sessions, which are booked one after the other.
    const isStillRescheduled = news.specialty?.flExecutaSessao
      ? isSame
      : existing !== undefined && existing.codeSchedule === scheduleData.codeSchedule;
    change({
      ...(!isStillRescheduled && isNew),
      district,
      // Teleconsultations have one unit for all.
      selectedProvider: schedulingType === 'TELECONSULTATION' ? digitalUnit : undefined,
      professional: undefined,
      ...news,
    });
    setState({
      existing,
      isClosedSpecialty: false,
      // What was met is known.
      unclear: existing && unclear && isSameChoice(news, unclear.scheduleData) ? undefined : unclear,
    });
  };
  return {
    /** The booking as it stands, for what runs on after a wait. */
    now: getState,
    setKind: (schedulingType: BookingKind) => setState({ schedulingType }),
    /** Nothing remains of the place before. */
    setPlace: (district: ScheduleDistrict) =>
      change({ district, selectedProvider: undefined, professional: undefined }),
    setNeighborhoods: (neighborhoods: NeighborhoodItem[]) =>
      change({
        district: { ...getState().scheduleData.district, neighborhoods },
        selectedProvider: undefined,
        professional: undefined,
      }),
    /** Marks a specialty whose checks begin. */
    tap: (tapped?: ScheduleSpecialty) => setState({ tapped }),
    /** Only the place stays of what was chosen before. `existing` is the appointment of the same that was found, if any. */
    chooseSpecialty: (specialty: ScheduleSpecialty, existing?: BookedAppointment) =>
      choose({ specialty, exam: undefined }, existing),
    chooseExam: (exam: ScheduleExam, existing?: BookedAppointment) => choose({ exam, specialty: undefined }, existing),
    setClosedSpecialty: (isClosedSpecialty: boolean) => setState({ isClosedSpecialty }),
    setSuggested: (suggested: readonly string[]) => setState({ suggested }),
    /** The appointment that was met is gone. */
    loseAppointment: () => setState(({ scheduleData: { exam, specialty } }) => ({ recheck: exam ?? specialty })),
    /** What is to be checked once more; told once. */
    takeRecheck: () => {
      const { recheck } = getState();
      if (recheck) setState({ recheck: undefined });
      return recheck;
    },
    chooseUnit: (selectedProvider: BookingProviderUnit) => change({ selectedProvider, professional: undefined }),
    /** The unit is still to be chosen, or once more. */
    dropUnit: () => change({ selectedProvider: undefined, professional: undefined }),
    chooseSlot: (professional: ScheduleProfessional | undefined) => change({ professional }),
    countFailedTry: () => setState(({ failedTries = 0 }) => ({ failedTries: failedTries + 1 })),
    /** The same specialty, but from afar. */
    goRemote: () => {
      change({ selectedProvider: digitalUnit, professional: undefined });
      setState({ schedulingType: 'TELECONSULTATION', wasInPerson: true });
    },
    /** Back to the visit that the member was about to book, at a unit still to be chosen. */
    goInPerson: () => {
      if (!getState().wasInPerson) return;
      change({ selectedProvider: undefined, professional: undefined });
      setState({ schedulingType: 'HEALTH', wasInPerson: false });
    },
    setFilteredDistance: (filteredDistance?: number) => change({ filteredDistance }),
    /** From here on the booking takes the place of that appointment. */
    replaceAppointment: (old: Pick<ScheduleData, 'codeSchedule' | 'flExecutaSessao' | 'schedule'>) => change(old),
    /** The booking is a new one again. */
    keepAppointment: () => change(isNew),
    setContacts: ({ phone, email }: { phone?: string; email?: string }) => {
      setState({ phone });
      change({ email });
    },
    /** Kept until it is known what became of it. */
    leaveUnclear: (isDenied = false) =>
      setState(({ schedulingType, scheduleData }) => ({ unclear: { schedulingType, scheduleData, isDenied } })),
    forgetUnclear: () => setState({ unclear: undefined }),
    /** With what became an appointment, should the member have chosen something else since. */
    finish: (booked: Booked, { schedulingType, scheduleData }: Booking = getState()) =>
      setState({ booked, schedulingType, scheduleData }),
    /** Books what a triage led to. What the booking held before is kept for who goes back to before it. */
    followTriage: (specialty: ScheduleSpecialty, isRemote: boolean, existing?: BookedAppointment) => {
      const { scheduleData: beforeTriage } = getState();
      choose({ specialty, exam: undefined }, existing);
      change({
        ...(isRemote && { district: digitalDistrict, selectedProvider: digitalUnit }),
        ...(existing && { codeSchedule: existing.codeSchedule, flExecutaSessao: existing.flExecutaSessao }),
      });
      setState({ beforeTriage });
    },
    leaveTriage: () =>
      setState(({ beforeTriage, scheduleData }) => ({
        scheduleData: beforeTriage ? { ...beforeTriage, email: scheduleData.email } : scheduleData,
        beforeTriage: undefined,
      })),
    /** Somebody else is booked for: only the place stays. */
    startOver: () =>
      setState(({ schedulingType, wasInPerson, beforeTriage, scheduleData }) => {
        const { neighborhoods: _, ...district } = (beforeTriage ?? scheduleData).district ?? {};
        return {
          schedulingType: wasInPerson ? 'HEALTH' : schedulingType,
          wasInPerson: false,
          scheduleData: { district },
          phone: undefined,
          tapped: undefined,
          existing: undefined,
          recheck: undefined,
          unclear: undefined,
          isClosedSpecialty: false,
          beforeTriage: undefined,
        };
      }),
  };
}

/** Whether the member is seen from afar: some visits lead to the digital unit, too. */
export const isRemote = ({ schedulingType, scheduleData }: Booking): boolean =>
  schedulingType === 'TELECONSULTATION' || scheduleData.selectedProvider?.telemedicine === true;

export function useBookingOperations() {
  const store = bookingFlow.useFlowStore();
  return useMemo(() => operationsOn(store), [store]);
}
