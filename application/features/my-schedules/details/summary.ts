import type { IconName } from '@/design-system';
import { appointmentInstant, ScheduleTypesEnum, type ScheduleItem } from '@/features/schedules';

/** None when the back end's text cannot be read. */
export function dateOf(schedule: ScheduleItem): Date | undefined {
  const instant = appointmentInstant(schedule);
  return Number.isNaN(instant.getTime()) ? undefined : instant;
}

const icons: Partial<Record<string, IconName>> = {
  [ScheduleTypesEnum.HEALTH]: 'stethoscope',
  [ScheduleTypesEnum.TELECONSULTATION]: 'stethoscope',
  [ScheduleTypesEnum.URGENCY]: 'local-hospital-filled',
  [ScheduleTypesEnum.ODONTO]: 'tooth-outline',
  [ScheduleTypesEnum.SURGERY]: 'surgical',
  [ScheduleTypesEnum.EXAM]: 'needle',
};
export const iconOf = ({ tipoConsulta }: ScheduleItem): IconName =>
  icons[tipoConsulta ?? ''] ?? 'medical-services-filled';
