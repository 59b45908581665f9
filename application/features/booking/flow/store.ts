import { useMemo } from 'react';
import type { StoreApi } from 'zustand/vanilla';

import { createFlow } from '@/design-system';
import {
  digitalUnit,
  type Booked,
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
  /** What the booking held before a triage changed it. */
  beforeTriage?: ScheduleData;
  /** What the back end made of it. */
  booked?: Booked;
}

export const bookingFlow = createFlow<BookingState>();
/** A part of the booking; the step is drawn anew when it changes. */
export const useBooking = bookingFlow.useKnown;

const isNew = { codeSchedule: undefined, flExecutaSessao: undefined, schedule: undefined };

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
      ...isNew,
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
    /** Only the place stays of what was chosen before; also no appointment is replaced any more. */
    chooseSpecialty: (specialty: ScheduleSpecialty) => choose({ specialty, exam: undefined }),
    chooseExam: (exam: ScheduleExam) => choose({ exam, specialty: undefined }),
    setClosedSpecialty: (isClosedSpecialty: boolean) => setState({ isClosedSpecialty }),
    chooseUnit: (selectedProvider: BookingProviderUnit) => change({ selectedProvider, professional: undefined }),
    chooseSlot: (professional: ScheduleProfessional | undefined) => change({ professional }),
    setFilteredDistance: (filteredDistance?: number) => change({ filteredDistance }),
    /** From here on the booking takes the place of that appointment. */
    replaceAppointment: (old: Pick<ScheduleData, 'codeSchedule' | 'flExecutaSessao' | 'schedule'>) => change(old),
    /** The booking is a new one again. */
    keepAppointment: () => change(isNew),
    setContacts: ({ phone, email }: { phone?: string; email?: string }) => {
      setState({ phone });
      change({ email });
    },
    finish: (booked: Booked) => setState({ booked }),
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

export function useBookingOperations() {
  const store = bookingFlow.useFlowStore();
  return useMemo(() => operationsOn(store), [store]);
}
