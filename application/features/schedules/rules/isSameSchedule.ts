import type { ScheduleItem } from '../services/records';

const identityOf = ({ tipoConsulta, nuConsulta, dtConsulta, cdEspecialidade }: ScheduleItem) =>
  // An exam and a consultation may have the same number, which some lists write as a text.
  [tipoConsulta, ...(nuConsulta ? [nuConsulta] : ['', dtConsulta, cdEspecialidade])].join();

export const isSameSchedule = (one: ScheduleItem, other: ScheduleItem): boolean =>
  identityOf(one) === identityOf(other);
