import { ScheduleTypesEnum, type HomeAppointmentsBody, type ScheduleItem } from '../services/records';
import { sortSchedulesFromTheClosest } from './appointmentInstant';
import { mapperExamScheduleItem, mapScheduleItem, parseSurgeryAppointment } from './mappers';

const { EXAM, HEALTH, ODONTO, TELECONSULTATION } = ScheduleTypesEnum;

const isKind = (name?: string) => Object.values<string | undefined>(ScheduleTypesEnum).includes(name);

/**
 * All appointments of a home answer in one list, the next one first. What names no kind that is known has that of its list:
 * numbers are only told apart by it, also where one is cancelled.
 */
export function upcomingSchedules(answer: HomeAppointmentsBody): ScheduleItem[] {
  const of = (kind: string, schedules: ScheduleItem[]) =>
    schedules.map((one) => ({ ...one, tipoConsulta: isKind(one.tipoConsulta) ? one.tipoConsulta : kind }));
  return sortSchedulesFromTheClosest([
    ...of(ODONTO, answer.agendamentosOdonto.map(mapScheduleItem)),
    ...of(HEALTH, answer.agendamentosSaude.map(mapScheduleItem)),
    ...of(TELECONSULTATION, answer.agendamentosTeleconsulta.map(mapScheduleItem)),
    ...of(EXAM, answer.agendamentosExames.map(mapperExamScheduleItem)),
    ...answer.agendamentosCirurgicos.map(parseSurgeryAppointment),
  ]);
}
