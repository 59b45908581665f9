import { ScheduleTypesEnum, type HomeAppointmentsBody, type ScheduleItem } from '../services/records';
import { sortSchedulesFromTheClosest } from './appointmentInstant';
import { mapperExamScheduleItem, mapScheduleItem, parseSurgeryAppointment } from './mappers';

const { EXAM, HEALTH, ODONTO, TELECONSULTATION } = ScheduleTypesEnum;

const isKind = (name?: string) => Object.values<string | undefined>(ScheduleTypesEnum).includes(name);

/**
 * Puts all appointments of a home answer into one list, the next one first. If one has no known kind, it gets that of
 * the list it came in: only kind and number together tell appointments apart.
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
