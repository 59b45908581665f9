import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

import type { RadiusFilter } from '@/features/location';

import { useBooking, useBookingOperations, useBookingQuery } from '../../flow';
import { searchUnits } from './search';

const none: RadiusFilter = { distance: 0 };

const isSame = (a: RadiusFilter, b: RadiusFilter) => JSON.stringify(a) === JSON.stringify(b);

/**
 * Loads the units, and also the partners in the flow that loads these separately. In that flow, everything is loaded
 * again without the filter each time the member comes back to the step.
 */
export function useUnits() {
  const { district, specialty, exam } = useBooking(({ scheduleData }) => scheduleData);
  const { dropUnit } = useBookingOperations();
  const [filter, setFilter] = useState(none);
  const about = [district, specialty, exam?.cdTipoExame];
  const units = useBookingQuery(
    'units',
    [about, filter],
    (source, booking) => searchUnits(source, booking, filter),
    true,
  );
  const partners = useBookingQuery(
    'partners',
    about,
    async (source, booking) => (await source.getPartners?.(booking, { radius: 0 })) ?? null,
    true,
  );
  const apply = (next: RadiusFilter) => {
    if (isSame(next, filter)) void units.refetch();
    else setFilter(next);
  };

  const comeBack = useRef(() => {});
  useEffect(() => {
    comeBack.current = () => {
      if (partners.data === null) return;
      apply(none);
      void partners.refetch();
    };
  });
  const isFirstVisit = useRef(true);
  useFocusEffect(
    useCallback(() => {
      dropUnit();
      if (!isFirstVisit.current) comeBack.current();
      isFirstVisit.current = false;
    }, [dropUnit]),
  );
  return { filter, apply, units, partners };
}
