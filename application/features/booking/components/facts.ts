import { ConvertAddress, ConvertTitleCase } from '@/core/utils';
import type { IconName } from '@/design-system';
import type { BookingKind, BookingProviderUnit, ScheduleData } from '@/features/booking-core';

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

/**
 * The neighbourhood of the chosen unit, which may be next to the one that was searched. Before a unit is chosen, it is
 * the neighbourhood that the member chose, if it is only one.
 */
export function neighborhoodOf({ district = {}, selectedProvider }: ScheduleData): string | undefined {
  const [first, ...others] = district.neighborhoods ?? [];
  const searched = first ? first.district : district.nmBairro;
  return selectedProvider?.district || (others.length > 0 ? undefined : searched);
}

/** The place in two lines, as members read it. For dentists the first line may be a neighbourhood. */
export function placeLines(kind: BookingKind, data: ScheduleData): [string, string] {
  const [city, state] = [ConvertTitleCase(data.district?.nmCidade), ConvertTitleCase(data.district?.nmUf)];
  const neighborhood = neighborhoodOf(data);
  return kind === 'ODONTO' && neighborhood ? [ConvertTitleCase(neighborhood), `${city}/${state}`] : [city, state];
}
