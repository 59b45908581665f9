import { t, type TextKey } from '@/core/translations';
import type { SchedulingType } from '@/core/vocabulary';

const titles: Partial<Record<SchedulingType, TextKey>> = {
  EXAM: 'SCHEDULE.SCHEDULE_EXAM',
  ODONTO: 'SCHEDULE.SCHEDULE_ODONTO',
  TELECONSULTATION: 'SCHEDULE.SCHEDULE_TELECONSULTATION',
};

/** "Agendar exame", "Agendar consulta" and so on. */
export const bookingTitle = (kind?: SchedulingType): string =>
  t(titles[kind ?? 'HEALTH'] ?? 'COMMON.SCHEDULE_APPOINTMENT');
