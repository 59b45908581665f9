import { ConvertTitleCase } from '@/core/utils';
import { ConvertTitleSpacialty, type Booking } from '@/features/booking-core';

/** The name of the chosen specialty or exam, as the back end writes it. */
export function choiceOf({ schedulingType, scheduleData: { exam, specialty } }: Booking): string {
  if (schedulingType === 'EXAM') return exam?.dsTipoExame ?? '';
  if (!specialty) return '';
  const { dsEspecialidade, cdEspecialidade, subEspecialidades } = specialty;
  return schedulingType === 'ODONTO'
    ? ConvertTitleSpacialty(dsEspecialidade, cdEspecialidade, subEspecialidades?.dsSubEspecialidade)
    : dsEspecialidade;
}

/** The name of the chosen specialty or exam as members read it, with the sub-specialty. */
export function titleOf(booking: Booking): string {
  const part = booking.schedulingType !== 'ODONTO' && booking.scheduleData.specialty?.subEspecialidades;
  return [choiceOf(booking), part && part.dsSubEspecialidade]
    .filter(Boolean)
    .map((name) => ConvertTitleCase(name || ''))
    .join(' - ');
}
