import { sharedNow } from '@/core/http';
import { writeDate } from '@/core/utils';
import type { ScheduleItem } from '@/features/schedules';

/** The teleconsultations that take place today. Only their dates come with a "T" before the time. */
export function filterTodayTeleconsultations(schedules: readonly ScheduleItem[]): ScheduleItem[] {
  const today = `${writeDate(new Date(sharedNow()))}T`;
  return schedules.filter(({ telemedicina, dtConsulta }) => telemedicina === 'S' && dtConsulta?.startsWith(today));
}
