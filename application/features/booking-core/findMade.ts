import { isSameCode } from '@/core/storage';
import { normalizeString } from '@/core/utils';
import { slotInstant } from '@/features/appointment-summary';
import { appointmentInstant, ScheduleTypesEnum, searchUpcoming, type ScheduleItem } from '@/features/schedules';

import { digitalUnit } from './digitalUnit';
import type { Booking } from './records';
import type { Booked } from './source';
import type { BookingKind } from './vocabulary';

const { HEALTH, TELECONSULTATION, ODONTO, EXAM } = ScheduleTypesEnum;

/** The types that appointments have in the member's list, by the kind of booking that made them. */
const kinds: Record<BookingKind, readonly string[]> = {
  HEALTH: [HEALTH, TELECONSULTATION],
  TELECONSULTATION: [HEALTH, TELECONSULTATION],
  ODONTO: [ODONTO],
  EXAM: [EXAM],
};

/**
 * Looks among the member's appointments for the one that this booking asked for. It may exist although the answer got
 * lost. Fails if nobody can tell.
 */
export async function findMade({ schedulingType, scheduleData }: Booking): Promise<Booked | undefined> {
  const { professional, selectedProvider: unit, specialty, exam } = scheduleData;
  if (!professional) return undefined;
  const type = unit?.telemedicine ? 'TELECONSULTATION' : schedulingType;
  const at = slotInstant(type, professional.date, professional.hour).getTime();
  const isSame = (written = '', name = '') => normalizeString(written) === normalizeString(name);
  // The appointment that this one replaces may be at the same hour. Then the unit and the professional tell them apart.
  const isIt = (one: ScheduleItem) =>
    isSameCode(one.cdEspecialidade, exam?.cdTipoExame ?? specialty?.cdEspecialidade) &&
    appointmentInstant(one).getTime() === at &&
    isSame(one.nmPrestadorFisico, professional.nmPrestadorFisico) &&
    (unit?.code === digitalUnit.code || isSame(one.nmPrestadorJuridico, unit?.name));
  const found = await searchUpcoming((one) => kinds[schedulingType].includes(one.tipoConsulta ?? '') && isIt(one));
  return found && { protocol: found.nuProtocolo || undefined, phones: found.nuTelefone, guidelines: exam?.dsPreparo };
}
