import { t } from '@/core/translations';
import { getDayName, writeDate, writeHour } from '@/core/utils';

import type { ScheduleItem } from '../services/records';
import { appointmentInstant } from './appointmentInstant';

/** "Terça-feira, 05/03/2024" and "14:30"; of a date that cannot be read the back end's own text. */
export function writtenInstant(schedule: ScheduleItem): { day: string; hour?: string } {
  const instant = appointmentInstant(schedule);
  if (Number.isNaN(instant.getTime())) return { day: schedule.dtConsulta ?? '' };
  const date = writeDate(instant);
  return {
    day: `${getDayName(date)}, ${date}`,
    hour: writeHour(instant),
  };
}

/** "Terça-feira, 05/03/2024 às 14:30" */
export function writtenMoment(schedule: ScheduleItem): string {
  const { day, hour } = writtenInstant(schedule);
  return hour ? `${day} ${t('COMMON.TO_THE')} ${hour}` : day;
}
