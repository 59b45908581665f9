import type { ScheduleItem } from '../services/records';

/** An exam and a consultation may have the same number, which some lists write as a text. */
export const isSameSchedule = (one: ScheduleItem, other: ScheduleItem): boolean =>
  one.tipoConsulta === other.tipoConsulta && String(one.nuConsulta) === String(other.nuConsulta);
