import { useSyncExternalStore } from 'react';

import { sharedNow } from '@/core/http';
import { onReturn } from '@/core/platform/foreground';

import { ScheduleTypesEnum, type ScheduleItem } from '../services/records';
import { appointmentInstant } from './appointmentInstant';
import { writtenMoment } from './writtenInstant';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/** Minutes before and after an appointment between which something is possible. */
export interface TimeWindow {
  startRange: number;
  endRange?: number;
}

/** A teleconsultation can be entered. */
export const teleconsultationPortalTimerOptions = { startRange: 20, endRange: 20 } satisfies TimeWindow;
/** The member can say that they will be there. */
export const ConfirmAppointmentTimerOptions: TimeWindow = { startRange: 48 * 60 };

export function isWithin({ startRange, endRange = 0 }: TimeWindow, referenceTime: Date, now = sharedNow()): boolean {
  const instant = referenceTime.getTime();
  return instant - startRange * MINUTE < now && now < instant + endRange * MINUTE;
}

/** A surgery is confirmed or cancelled while it is more than 48 hours ahead. */
export function checkScheduleTimesToGo(dtConsulta: string | undefined, now = sharedNow()) {
  return { showSurgeryActions: appointmentInstant({ dtConsulta }).getTime() - now > 48 * HOUR };
}

/** Without its number the back end cannot be told which appointment is meant. */
export const canChange = ({ nuConsulta }: ScheduleItem) => Boolean(nuConsulta);

const listeners = new Set<() => void>();
let clock: ReturnType<typeof setTimeout>;
let stopFollowing = () => {};
const tellAll = () => listeners.forEach((tell) => tell());

/** At each full minute, just after it has begun: appointments begin at full minutes too. */
function startClock() {
  clock = setTimeout(
    () => {
      startClock();
      tellAll();
    },
    MINUTE - (Date.now() % MINUTE) + 50,
  );
}

function everyMinute(listener: () => void) {
  if (listeners.size === 0) {
    startClock();
    // Timers stand still while the phone sleeps.
    stopFollowing = onReturn(tellAll);
  }
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearTimeout(clock);
    stopFollowing();
  };
}

/** "Terça-feira, 05/03/2024 às 14:30", by the phone's clock. A teleconsultation's hour changes for whoever travels. */
export const useWrittenMoment = (schedule: ScheduleItem): string =>
  useSyncExternalStore(everyMinute, () => writtenMoment(schedule));

/** Whether the member can enter a teleconsultation; asked anew every minute. */
export function useIsRoomOpen(schedule: ScheduleItem): boolean {
  return useSyncExternalStore(
    everyMinute,
    () =>
      schedule.tipoConsulta === ScheduleTypesEnum.TELECONSULTATION &&
      isWithin(teleconsultationPortalTimerOptions, appointmentInstant(schedule)),
  );
}

/** Whether the member can say that they will be there; asked anew every minute. */
export function useIsPresenceOpen(schedule: ScheduleItem): boolean {
  return useSyncExternalStore(
    everyMinute,
    () =>
      canChange(schedule) &&
      (schedule.tipoConsulta === ScheduleTypesEnum.SURGERY
        ? checkScheduleTimesToGo(schedule.dtConsulta).showSurgeryActions
        : isWithin(ConfirmAppointmentTimerOptions, appointmentInstant(schedule))),
  );
}
