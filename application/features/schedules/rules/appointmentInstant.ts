import { isDateTime, readDate, readMoment } from '@/core/utils';

import { ScheduleTypesEnum, type ScheduleItem } from '../services/records';

const { EXAM, ODONTO, TELECONSULTATION } = ScheduleTypesEnum;

/**
 * When an appointment takes place; an invalid date when its text cannot be read. Who goes to a clinic goes by the hour as
 * written, wherever their phone believes to be; a teleconsultation happens at one moment for both sides.
 */
export function appointmentInstant({ dtConsulta = '', tipoConsulta }: ScheduleItem): Date {
  if (tipoConsulta === EXAM || tipoConsulta === ODONTO || !isDateTime(dtConsulta)) {
    return readDate(dtConsulta);
  }
  return tipoConsulta === TELECONSULTATION
    ? readMoment(dtConsulta)
    : readDate(dtConsulta.slice(0, 'dd/MM/yyyyTHH:mm'.length));
}

/** A copy with the next appointment first; those whose date cannot be read stand last. */
export function sortSchedulesFromTheClosest<Item extends ScheduleItem>(schedules: readonly Item[] = []): Item[] {
  const instant = (item: Item) => {
    const time = appointmentInstant(item).getTime();
    return Number.isNaN(time) ? Number.MAX_VALUE : time;
  };
  return [...schedules].sort((a, b) => instant(a) - instant(b));
}
