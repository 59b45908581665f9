import { useMemo } from 'react';

import { useBooking, useBookingQuery } from '../../flow';
import { nameOf, type Option } from './choices';

/** What can be booked in the place, with the names to show. */
export function useChoices() {
  const { schedulingType: kind, scheduleData } = useBooking((booking) => booking);
  const { cdUf, nmCidade, nmTipoLocal, lat, long } = scheduleData.district ?? {};
  const query = useBookingQuery(
    'choices',
    [cdUf, nmCidade, nmTipoLocal, lat, long],
    (source, booking, signal) => source.getChoices(booking, signal),
    true,
  );
  const options = useMemo(
    () => query.data?.map((choice): Option => ({ name: nameOf(choice, kind), choice })) ?? [],
    [query.data, kind],
  );
  return { query, options };
}
