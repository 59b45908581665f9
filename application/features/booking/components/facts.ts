import { ConvertAddress, ConvertTitleCase } from '@/core/utils';
import type { IconName } from '@/design-system';
import type { BookingKind, BookingProviderUnit, ScheduleDistrict } from '@/features/booking-core';

export const choiceIcons: Record<BookingKind, IconName> = {
  HEALTH: 'stethoscope',
  TELECONSULTATION: 'stethoscope',
  ODONTO: 'tooth-outline',
  EXAM: 'needle',
};

/** One line; nothing for the digital unit. */
export const addressOf = (unit?: BookingProviderUnit): string =>
  !unit || unit.telemedicine
    ? ''
    : ConvertAddress({
        tpLogradouro: unit.tpLogradouro,
        street: unit.street,
        number: unit.number,
        neighborhood: unit.district,
        city: unit.city,
        uf: unit.stateCode,
        complement: unit.complement,
        // With a city it is where the search began.
        referencePoint: unit.originCity ? undefined : unit.referencePoint,
        cep: unit.zipCode,
      });

/** The place for members to read, in two lines; a dental one may be a neighbourhood. */
export function placeLines(kind: BookingKind, { nmBairro, nmCidade, nmUf }: ScheduleDistrict): [string, string] {
  const [city, state] = [ConvertTitleCase(nmCidade), ConvertTitleCase(nmUf)];
  return kind === 'ODONTO' && nmBairro ? [ConvertTitleCase(nmBairro), `${city}/${state}`] : [city, state];
}
