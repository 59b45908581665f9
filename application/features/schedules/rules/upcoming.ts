import { ScheduleTypesEnum, type HomeAppointmentsBody, type ScheduleItem } from '../services/records';
import { sortSchedulesFromTheClosest } from './appointmentInstant';
import { mapperExamScheduleItem, mapScheduleItem, parseSurgeryAppointment } from './mappers';

const { EXAM, HEALTH, ODONTO, TELECONSULTATION } = ScheduleTypesEnum;

/** All appointments of a home answer in one list, the next one first. What does not name its kind has that of its list. */
export function upcomingSchedules(answer: HomeAppointmentsBody): ScheduleItem[] {
  const of = (kind: string, schedules: ScheduleItem[]) =>
    schedules.map((one) => ({ ...one, tipoConsulta: one.tipoConsulta || kind }));
  return sortSchedulesFromTheClosest([
    ...of(ODONTO, answer.agendamentosOdonto.map(mapScheduleItem)),
    ...of(HEALTH, answer.agendamentosSaude.map(mapScheduleItem)),
    ...of(TELECONSULTATION, answer.agendamentosTeleconsulta.map(mapScheduleItem)),
    ...of(EXAM, answer.agendamentosExames.map(mapperExamScheduleItem)),
    ...answer.agendamentosCirurgicos.map(parseSurgeryAppointment),
  ]);
}
