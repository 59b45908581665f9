import { useBooking, useBookingQuery } from '../../flow';

/** Loads the neighbourhoods of the place that offer the chosen specialty or exam. */
export function useNeighborhoods() {
  const { neighborhoods: list, scheduleData } = useBooking((booking) => booking);
  const { district, specialty, exam } = scheduleData;
  return useBookingQuery(
    'neighborhoods',
    [district?.cdUf, district?.nmCidade, district?.nmTipoLocal, specialty?.cdEspecialidade, exam?.cdTipoExame],
    (source, booking, signal) => source.getNeighborhoods(booking, signal),
    true,
    list?.length ? { list, isClosedSpecialty: false } : undefined,
  );
}
