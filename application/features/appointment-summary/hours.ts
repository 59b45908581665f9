import { convertToDateWithBars, convertToDayNameDateAndTime, twoDigits } from '@/core/utils';
import { SchedulingType } from '@/core/vocabulary';
import { appointmentInstant, writtenInstant } from '@/features/schedules';

/** As the schedules name the kinds whose hours differ. */
const kinds: Partial<Record<SchedulingType, string>> = { HEALTH: 'saude', TELECONSULTATION: 'teleconsulta' };

/**
 * The hour of a free slot, for the member to read. Those of consultations come with their day: a visit is at the hour as
 * written, a teleconsultation at the same moment on the member's clock.
 */
export function formattedHour(type: SchedulingType, hour: string): string {
  const tipoConsulta = kinds[type];
  const dtConsulta = hour.replace(/^(\d{4})-(\d\d)-(\d\d)[T ]/, '$3/$2/$1T');
  return (tipoConsulta && dtConsulta.includes('T') && writtenInstant({ dtConsulta, tipoConsulta }).hour) || hour;
}

/** "Sexta-feira, 25/12/2026 às 08:00" */
export const longDate = (date: Date): string =>
  convertToDayNameDateAndTime(
    `${convertToDateWithBars(undefined, date)} ${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`,
  );

/**
 * When a slot ("dd/MM/yyyy" and its hour, as the back end writes them) is: at the hour that the member reads on it, and as
 * their appointments tell it later. Free hours are written by the clock of Brasília, whatever offset stands beside them.
 */
export function slotInstant(type: SchedulingType, date: string, hour: string): Date {
  const [time = ''] = /\d\d:\d\d/.exec(hour.slice(hour.indexOf('T') + 1)) ?? [];
  return appointmentInstant({ dtConsulta: `${date}T${time}:00-03:00`, tipoConsulta: kinds[type] });
}
