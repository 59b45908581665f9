import { normalizeString } from '@/core/utils';
import { slotInstant } from '@/features/appointment-summary';
import { appointmentInstant, loadUpcoming, ScheduleTypesEnum, type ScheduleItem } from '@/features/schedules';

import { digitalUnit } from './digitalUnit';
import type { Booking } from './records';
import type { Booked } from './source';
import type { BookingKind } from './vocabulary';

const { HEALTH, TELECONSULTATION, ODONTO, EXAM } = ScheduleTypesEnum;

/** As the member's list names what a kind of booking brings. */
const kinds: Record<BookingKind, readonly string[]> = {
  HEALTH: [HEALTH, TELECONSULTATION],
  TELECONSULTATION: [HEALTH, TELECONSULTATION],
  ODONTO: [ODONTO],
  EXAM: [EXAM],
};

/** The member's appointments to come of a kind of booking. Fails when they cannot be known. */
async function loadBooked(kind: BookingKind): Promise<ScheduleItem[]> {
  const { statusCode, home } = await loadUpcoming();
  if (!home) throw new Error(`Unexpected status code: ${statusCode}`);
  return home.schedules.filter(({ tipoConsulta = '' }) => kinds[kind].includes(tipoConsulta));
}

/** Whether the appointment that this booking would replace is still there. Fails when that cannot be known. */
export async function isReplacedThere({ schedulingType, scheduleData }: Booking): Promise<boolean> {
  const all = await loadBooked(schedulingType);
  return all.some(({ nuConsulta }) => String(nuConsulta) === scheduleData.codeSchedule);
}

/**
 * Looks among the member's appointments for the one that this booking asked for: its answer may have got lost. Fails when
 * that cannot be known.
 */
export async function findMade({ schedulingType, scheduleData }: Booking): Promise<Booked | undefined> {
  const { professional, selectedProvider: unit, specialty, exam } = scheduleData;
  if (!professional) return undefined;
  const all = await loadBooked(schedulingType);
  const type = unit?.telemedicine ? 'TELECONSULTATION' : schedulingType;
  const at = slotInstant(type, professional.date, professional.hour).getTime();
  const isSame = (written = '', name = '') => normalizeString(written) === normalizeString(name);
  // The replaced appointment may be at the same hour: unit and professional tell them apart.
  const isIt = (one: ScheduleItem) =>
    String(one.cdEspecialidade) === String(exam?.cdTipoExame ?? specialty?.cdEspecialidade) &&
    appointmentInstant(one).getTime() === at &&
    isSame(one.nmPrestadorFisico, professional.nmPrestadorFisico) &&
    (unit?.code === digitalUnit.code || isSame(one.nmPrestadorJuridico, unit?.name));
  const found = all.find(isIt);
  return found && { protocol: found.nuProtocolo || undefined, phones: found.nuTelefone };
}
