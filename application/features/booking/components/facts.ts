import { ConvertAddress, ConvertTitleCase } from '@/core/utils';
import type { IconName } from '@/design-system';
import type { BookingKind, BookingProviderUnit, ScheduleDistrict } from '@/features/booking-core';

export const choiceIcons: Record<BookingKind, IconName> = {
  HEALTH: 'stethoscope',
  TELECONSULTATION: 'stethoscope',
  ODONTO: 'tooth-outline',
  EXAM: 'needle',
};

/** The address in one line. Empty for the unit of teleconsultations. */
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
        // If the unit also has an `originCity`, `referencePoint` is where the search began, and no landmark.
        referencePoint: unit.originCity ? undefined : unit.referencePoint,
        cep: unit.zipCode,
      });

/** The address without its landmark, because a map would search for that, too. */
export const streetAddressOf = (unit?: BookingProviderUnit): string =>
  addressOf(unit && { ...unit, referencePoint: undefined });

/** The place in two lines, as members read it. For dentists the first line may be a neighbourhood. */
export function placeLines(kind: BookingKind, district: ScheduleDistrict = {}): [string, string] {
  const [city, state] = [ConvertTitleCase(district.nmCidade), ConvertTitleCase(district.nmUf)];
  return kind === 'ODONTO' && district.nmBairro
    ? [ConvertTitleCase(district.nmBairro), `${city}/${state}`]
    : [city, state];
}
