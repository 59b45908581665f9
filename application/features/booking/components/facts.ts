import { ConvertAddress, ConvertTitleCase } from '@/core/utils';
import type { IconName } from '@/design-system';
import type { BookingKind, BookingProviderUnit, ScheduleData } from '@/features/booking-core';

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

/** The same without its landmark, for which a map would search. */
export const streetAddressOf = (unit?: BookingProviderUnit): string =>
  addressOf(unit && { ...unit, referencePoint: undefined });

/** That of the chosen unit, which may lie beside the one that was searched; before that the chosen one, if it is one. */
export function neighborhoodOf({ district = {}, selectedProvider }: ScheduleData): string | undefined {
  const [first, ...others] = district.neighborhoods ?? [];
  const searched = first ? first.district : district.nmBairro;
  return selectedProvider?.district || (others.length > 0 ? undefined : searched);
}

/** The place for members to read, in two lines; a dental one may be a neighbourhood. */
export function placeLines(kind: BookingKind, data: ScheduleData): [string, string] {
  const [city, state] = [ConvertTitleCase(data.district?.nmCidade), ConvertTitleCase(data.district?.nmUf)];
  const neighborhood = neighborhoodOf(data);
  return kind === 'ODONTO' && neighborhood ? [ConvertTitleCase(neighborhood), `${city}/${state}`] : [city, state];
}
