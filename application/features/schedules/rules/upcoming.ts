import type { HomeAppointmentsBody, ScheduleItem } from '../services/records';
import { sortSchedulesFromTheClosest } from './appointmentInstant';
import { mapperExamScheduleItem, mapScheduleItem, parseSurgeryAppointment } from './mappers';

/** All appointments of a home answer in one list, the next one first. */
export function upcomingSchedules(answer: HomeAppointmentsBody, withSurgeries: boolean): ScheduleItem[] {
  return sortSchedulesFromTheClosest([
    ...[...answer.agendamentosOdonto, ...answer.agendamentosSaude, ...answer.agendamentosTeleconsulta].map(
      mapScheduleItem,
    ),
    ...answer.agendamentosExames.map(mapperExamScheduleItem),
    ...(withSurgeries ? answer.agendamentosCirurgicos.map(parseSurgeryAppointment) : []),
  ]);
}
