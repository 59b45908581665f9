import { writeHour } from '@/core/utils';
import { SchedulingType } from '@/core/vocabulary';
import { appointmentInstant } from '@/features/schedules';

/** As the schedules name the kinds whose hours differ. */
const kinds: Partial<Record<SchedulingType, string>> = { HEALTH: 'saude', TELECONSULTATION: 'teleconsulta' };

/**
 * The hour of a free slot, for the member to read. Those of consultations come with their day: a visit is at the hour as
 * written, a teleconsultation at the same moment on the member's clock.
 */
export function formattedHour(type: SchedulingType, hour: string): string {
  const day = hour.replace(/^(\d{4})-(\d\d)-(\d\d)/, '$3/$2/$1').slice(0, 10);
  const instant = slotInstant(type, day, hour);
  return kinds[type] && !Number.isNaN(instant.getTime()) ? writeHour(instant) : hour;
}

/**
 * When a slot ("dd/MM/yyyy" and its hour, as the back end writes them) is: at the hour that the member reads on it, and as
 * their appointments tell it later. Free hours are written by the clock of Brasília, whatever offset stands beside them.
 */
export function slotInstant(type: SchedulingType, date: string, hour: string): Date {
  const [time = ''] = /\d\d:\d\d/.exec(hour.slice(hour.indexOf('T') + 1)) ?? [];
  return appointmentInstant({ dtConsulta: `${date.trim()}T${time}:00-03:00`, tipoConsulta: kinds[type] });
}

/** Hours behind Greenwich where a clinic's clock isn't that of Brasília. */
const zones: Partial<Record<string, number>> = { AC: 5, AM: 4, MS: 4, MT: 4, RO: 4, RR: 4 };

/** The moment at which a clock in that state shows what this date shows here: visits are at the clinic's hour. */
export const momentAt = (stateCode: string, date: Date): Date =>
  new Date(date.getTime() - date.getTimezoneOffset() * 60_000 + (zones[stateCode] ?? 3) * 3_600_000);
