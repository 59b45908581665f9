import { useMemo } from 'react';

import { useBooking, useBookingQuery } from '../../flow';
import { nameOf, type Option } from './choices';

/** Loads what can be booked in the chosen place, with the names that members read. */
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
