import { convertToDateWithBars, getDayName } from '@/core/utils';

import type { ScheduleItem } from '../services/records';
import { appointmentInstant } from './appointmentInstant';

const two = (number: number) => String(number).padStart(2, '0');

/** "Terça-feira, 05/03/2024" and "14:30"; of a date that cannot be read the back end's own text. */
export function writtenInstant(schedule: ScheduleItem): { day: string; hour?: string } {
  const instant = appointmentInstant(schedule);
  if (Number.isNaN(instant.getTime())) return { day: schedule.dtConsulta ?? '' };
  const date = convertToDateWithBars(undefined, instant);
  return { day: `${getDayName(date)}, ${date}`, hour: `${two(instant.getHours())}:${two(instant.getMinutes())}` };
}
