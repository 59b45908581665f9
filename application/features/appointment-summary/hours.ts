import { SchedulingType } from '@/core/vocabulary';
import { writtenInstant } from '@/features/schedules';

/** As the schedules name the kinds whose hours differ. */
const kinds: Partial<Record<SchedulingType, string>> = { HEALTH: 'saude', TELECONSULTATION: 'teleconsulta' };

/**
 * The hour of a free slot, for the member to read. Those of consultations come with their day: a visit is at the hour as
 * written, a teleconsultation at the same moment on the member's clock.
 */
export function formattedHour(type: SchedulingType, hour: string): string {
  const tipoConsulta = kinds[type];
  return (tipoConsulta && hour.includes('T') && writtenInstant({ dtConsulta: hour, tipoConsulta }).hour) || hour;
}
