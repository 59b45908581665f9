import { useBooking, useBookingQuery } from '../../flow';

/** The neighbourhoods of the place where the choice of the member can be had. */
export function useNeighborhoods() {
  const { district, specialty, exam } = useBooking(({ scheduleData }) => scheduleData);
  return useBookingQuery(
    'neighborhoods',
    [district?.cdUf, district?.nmCidade, district?.nmTipoLocal, specialty?.cdEspecialidade, exam?.cdTipoExame],
    (source, booking, signal) => source.getNeighborhoods(booking, signal),
    true,
  );
}
