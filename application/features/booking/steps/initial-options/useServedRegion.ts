import { useQuery } from '@tanstack/react-query';

import { useAuth } from '@/core/session';
import { removeAccentMarks } from '@/core/utils';
import type { BookingKind, ScheduleDistrict } from '@/features/booking-core';
import { useLocationSelection, type LocationOption } from '@/features/location';

const plain = (name: string) => removeAccentMarks(name).toLowerCase();

/** The region that the app remembers for the member, if this kind of appointment can be booked there. */
export function useServedRegion(kind: BookingKind) {
  const { infoLocation, selectedBeneficiary } = useAuth();
  const lists = useLocationSelection(selectedBeneficiary?.nuRegistroPlano);
  const { uf, state, city } = infoLocation ?? {};

  const find = async (): Promise<ScheduleDistrict | null> => {
    const cities: Partial<Record<BookingKind, (code: string) => Promise<LocationOption[]>>> = {
      ODONTO: lists.odontoCities,
      HEALTH: lists.healthCitiesBookingFlow,
      EXAM: lists.examCitiesBookingFlow,
    };
    const found = (await cities[kind]?.(uf ?? ''))?.find(({ name }) => plain(name) === plain(city ?? ''));
    return found ? { cdUf: uf, nmUf: state, nmCidade: found.name } : null;
  };
  return useQuery({
    queryKey: ['servedRegion', selectedBeneficiary?.cdUsuarioC, kind, uf, city],
    queryFn: find,
    enabled: Boolean(uf && city) && kind !== 'TELECONSULTATION',
  });
}
