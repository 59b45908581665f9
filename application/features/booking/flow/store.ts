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
  type NeighborhoodItem,
  type ScheduleData,
  type ScheduleDistrict,
  type ScheduleExam,
  type ScheduleProfessional,
  type ScheduleSpecialty,
} from '@/features/booking-core';

import type { BookingFlow } from './flows';

/** The booking that the member is putting together. All steps of the flow share it. */
export interface BookingState extends Booking {
  readonly flow: BookingFlow;
  /** If an appointment is being changed: the neighbourhoods of its city that offer the specialty or exam. */
  neighborhoods?: NeighborhoodItem[];
  /**
   * The specialty that the member has pressed last. Its checks may still be running, or one of them may have stopped
   * it.
   */
  tapped?: ScheduleSpecialty;
  /** The names of the specialties that were suggested to the member. */
  suggested?: readonly string[];
  /** An appointment that the member already has for the same specialty or exam. The new one may replace it. */
  existing?: BookedAppointment;
  /** The member was about to book a visit, and has chosen a teleconsultation instead. */
  wasInPerson?: boolean;
  /** How often the chosen hour was taken. Each time the free hours load again. */
  takenHours?: number;
  /** The booking is on its way to the back end. The member may have gone back to an earlier step meanwhile. */
  isSending?: boolean;
  /** What was sent without a clear answer, so there may be an appointment. */
  unclear?: ScheduleData;
  /** The booking as it was before the answers to a triage changed it. */
  beforeTriage?: ScheduleData;
  /** What the back end says about the appointment, once there is one. */
  booked?: Booked;
}

export const bookingFlow = createFlow<BookingState>();
/** Reads a part of the booking. The step is drawn again when that part changes. */
export const useBooking = bookingFlow.useKnown;

const isNew = { codeSchedule: undefined, flExecutaSessao: undefined, schedule: undefined };

const idOf = ({ specialty, exam }: ScheduleData) =>
  [specialty?.cdEspecialidade, specialty?.subEspecialidades?.cdSubEspecialidade, exam?.cdTipoExame].join();
const isSameChoice = (one: ScheduleData, other: ScheduleData) => idOf(one) === idOf(other);
const hourOf = ({ professional: slot, selectedProvider: unit }: ScheduleData) =>
  [unit?.code, slot?.cdPrestadorFisico, slot?.date, slot?.hour].join();
/** Whether two bookings are for the same specialty or exam, at the same hour of the same unit. */
export const isSameAppointment = (one: ScheduleData, other: ScheduleData) =>
  isSameChoice(one, other) && hourOf(one) === hourOf(other);

/**
 * All changes to a booking. Each of them works on the latest state and changes only its own fields, so that answers
 * that arrive meanwhile are kept.
 */
export function operationsOn({ getState, setState }: StoreApi<BookingState>) {
  const change = (news: Partial<ScheduleData>) =>
    setState(({ scheduleData }) => ({ scheduleData: { ...scheduleData, ...news } }));
  const choose = (news: Pick<ScheduleData, 'specialty' | 'exam'>, existing?: BookedAppointment) => {
    const { schedulingType, scheduleData } = getState();
    const { neighborhoods: _, ...district } = scheduleData.district ?? {};
    const isSame = isSameChoice(news, scheduleData);
    // For specialties with several sessions, nobody looks for an appointment to replace, because sessions are booked
    // one after the other.
    const isStillRescheduled = news.specialty?.flExecutaSessao
      ? isSame
      : existing !== undefined && existing.codeSchedule === scheduleData.codeSchedule;
    change({
      ...(!isStillRescheduled && isNew),
      district,
      // All teleconsultations have the same unit.
      selectedProvider: schedulingType === 'TELECONSULTATION' ? digitalUnit : undefined,
      professional: undefined,
      ...news,
    });
    setState({ existing, neighborhoods: undefined });
  };
  return {
    /** The booking as it is now, for functions that go on after a wait. */
    now: getState,
    setKind: (schedulingType: BookingKind) => setState({ schedulingType }),
    /** Changes the place. The unit and the hour that were chosen before are given up. */
    setPlace: (district: ScheduleDistrict) => {
      setState({ neighborhoods: undefined });
      change({
        district,
        ...(district.byManual && { locationTypeSelection: 'MANUAL' }),
        selectedProvider: undefined,
        professional: undefined,
      });
    },
    setNeighborhoods: (neighborhoods: NeighborhoodItem[]) =>
      change({
        district: { ...getState().scheduleData.district, neighborhoods },
        selectedProvider: undefined,
        professional: undefined,
      }),
    /** Marks the specialty whose checks begin. */
    tap: (tapped?: ScheduleSpecialty) => setState({ tapped }),
    /**
     * Chooses a specialty. Of the choices before, only the place stays. `existing` is an appointment that the member
     * already has for the same.
     */
    chooseSpecialty: (specialty: ScheduleSpecialty, existing?: BookedAppointment) =>
      choose({ specialty, exam: undefined }, existing),
    chooseExam: (exam: ScheduleExam, existing?: BookedAppointment) => choose({ exam, specialty: undefined }, existing),
    setSuggested: (suggested: readonly string[]) => setState({ suggested }),
    chooseUnit: (selectedProvider: BookingProviderUnit) => change({ selectedProvider, professional: undefined }),
    /** Gives up the unit and the hour, because the unit has to be chosen again. */
    dropUnit: () => change({ selectedProvider: undefined, professional: undefined }),
    chooseSlot: (professional: ScheduleProfessional | undefined) => change({ professional }),
    /** The chosen hour is no longer free. */
    loseSlot: () => {
      change({ professional: undefined });
      setState(({ takenHours = 0 }) => ({ takenHours: takenHours + 1 }));
    },
    /** Changes a visit into a teleconsultation of the same specialty. */
    goRemote: () => {
      change({ selectedProvider: digitalUnit, professional: undefined });
      setState({ schedulingType: 'TELECONSULTATION', wasInPerson: true });
    },
    /** Changes it back into the visit that the member was about to book. They have to choose a unit again. */
    goInPerson: () => {
      if (!getState().wasInPerson) return;
      change({ selectedProvider: undefined, professional: undefined });
      setState({ schedulingType: 'HEALTH', wasInPerson: false });
    },
    setFilteredDistance: (filteredDistance?: number) => change({ filteredDistance }),
    /** The booking now replaces this appointment. */
    replaceAppointment: (old: Pick<ScheduleData, 'codeSchedule' | 'flExecutaSessao' | 'schedule'>) => change(old),
    /** The booking is a new one again, and replaces no appointment. */
    keepAppointment: () => change(isNew),
    setContacts: ({ phone, email }: { phone?: string; email?: string }) => {
      setState({ phone });
      change({ email });
    },
    setSending: (isSending: boolean) => setState({ isSending }),
    /** Remembers that this was sent without a clear answer. */
    leaveUnclear: (unclear: ScheduleData) => setState({ unclear }),
    /** There is an appointment, as the booking was when it was sent. */
    finish: (sent: BookingState, booked: Booked) => setState({ ...sent, booked }),
    /** Takes the specialty to which a triage has led. The booking before it is kept, because the member may go back. */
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
    /** Another person is booked for. Only the place stays. */
    startOver: () =>
      setState(({ schedulingType, wasInPerson, beforeTriage, scheduleData }) => {
        const { neighborhoods: _, ...district } = (beforeTriage ?? scheduleData).district ?? {};
        return {
          schedulingType: wasInPerson ? 'HEALTH' : schedulingType,
          wasInPerson: false,
          neighborhoods: undefined,
          scheduleData: { district },
          phone: undefined,
          tapped: undefined,
          existing: undefined,
          unclear: undefined,
          isSending: undefined,
          beforeTriage: undefined,
          booked: undefined,
        };
      }),
  };
}

/** Whether the member sees the professional by video. Some visits lead to the digital unit too. */
export const isRemote = ({ schedulingType, scheduleData }: Booking): boolean =>
  schedulingType === 'TELECONSULTATION' || scheduleData.selectedProvider?.telemedicine === true;

export function useBookingOperations() {
  const store = bookingFlow.useFlowStore();
  return useMemo(() => operationsOn(store), [store]);
}
