import { useMemo } from 'react';
import type { StoreApi } from 'zustand/vanilla';

import { createFlow } from '@/design-system';
import {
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
  /** The member took a teleconsultation in place of the visit that they were about to book. */
  wasInPerson?: boolean;
  /** How often no appointment came of it: somebody else may have the hour, so the free ones are asked for anew. */
  failedTries?: number;
  /** What was sent without a clear answer: it may be an appointment by now. */
  unclear?: ScheduleData;
  /** What the booking held before a triage changed it. */
  beforeTriage?: ScheduleData;
  /** What the back end made of it. */
  booked?: Booked;
}

export const bookingFlow = createFlow<BookingState>();
/** A part of the booking; the step is drawn anew when it changes. */
export const useBooking = bookingFlow.useKnown;

const isNew = { codeSchedule: undefined, flExecutaSessao: undefined, schedule: undefined };

const idOf = ({ specialty, exam }: ScheduleData) =>
  [specialty?.cdEspecialidade, specialty?.subEspecialidades?.cdSubEspecialidade, exam?.cdTipoExame].join();

/**
 * All that may happen to a booking. Each operation works on the newest record and touches only its own fields: answers that
 * arrive meanwhile stay.
 */
export function operationsOn({ getState, setState }: StoreApi<BookingState>) {
  const change = (news: Partial<ScheduleData>) =>
    setState(({ scheduleData }) => ({ scheduleData: { ...scheduleData, ...news } }));
  const choose = (news: Pick<ScheduleData, 'specialty' | 'exam'>) => {
    const { schedulingType, scheduleData } = getState();
    const { neighborhoods: _, ...district } = scheduleData.district ?? {};
    change({
      // The same again still replaces the member's appointment; anything else is a booking of its own.
      ...(idOf(news) !== idOf(scheduleData) && isNew),
      district,
      // Teleconsultations have one unit for all.
      selectedProvider: schedulingType === 'TELECONSULTATION' ? digitalUnit : undefined,
      professional: undefined,
      ...news,
    });
    setState({ isClosedSpecialty: false });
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
    /** Only the place stays of what was chosen before. */
    chooseSpecialty: (specialty: ScheduleSpecialty) => choose({ specialty, exam: undefined }),
    chooseExam: (exam: ScheduleExam) => choose({ exam, specialty: undefined }),
    setClosedSpecialty: (isClosedSpecialty: boolean) => setState({ isClosedSpecialty }),
    setSuggested: (suggested: readonly string[]) => setState({ suggested }),
    /** The next step asks whether this appointment is to be replaced. */
    meetAppointment: (existing: BookedAppointment) => setState({ existing }),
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
    leaveUnclear: () => setState(({ scheduleData }) => ({ unclear: scheduleData })),
    /** With what became an appointment, should the member have chosen something else since. */
    finish: (booked: Booked, scheduleData = getState().scheduleData) => setState({ booked, scheduleData }),
    keepForReturn: () => setState(({ scheduleData }) => ({ beforeTriage: scheduleData })),
    restore: () =>
      setState(({ beforeTriage, scheduleData }) => ({
        scheduleData: beforeTriage ?? scheduleData,
        beforeTriage: undefined,
      })),
    /** Somebody else is booked for: only the place stays. */
    startOver: () =>
      setState(({ scheduleData: { district: { neighborhoods: _, ...district } = {} } }) => ({
        scheduleData: { district },
        phone: undefined,
        tapped: undefined,
        isClosedSpecialty: false,
        beforeTriage: undefined,
      })),
  };
}

/** Whether the member is seen from afar: some visits lead to the digital unit, too. */
export const isRemote = ({ schedulingType, scheduleData }: Booking): boolean =>
  schedulingType === 'TELECONSULTATION' || scheduleData.selectedProvider?.telemedicine === true;

export function useBookingOperations() {
  const store = bookingFlow.useFlowStore();
  return useMemo(() => operationsOn(store), [store]);
}
