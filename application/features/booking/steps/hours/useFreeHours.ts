import { useInfiniteQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { normalizeString } from '@/core/utils';
import type { FreeHours, HoursWish, Professional, ShiftOptionCodeEnum, Source } from '@/features/booking-core';

import { useBooking, useBookingQuery, useBookingRequest, type BookingState } from '../../flow';

/** Days whose hours are asked for at a time. */
const DAYS = 3;

/** What the member narrows the hours by: one record, so that only the answer to the latest wish shows. */
export interface HoursFilter {
  /** "dd/MM/yyyy"; without it the nearest days */
  date?: string;
  shift?: ShiftOptionCodeEnum;
  professional?: Professional;
}

export interface Day {
  date: string;
  data: FreeHours[];
}

const byName = (a: FreeHours, b: FreeHours) =>
  normalizeString(a.nmPrestadorFisico) < normalizeString(b.nmPrestadorFisico) ? -1 : 1;

/** Each hour once, and nobody who has none. */
const free = (professionals: FreeHours[]) =>
  professionals
    .map((one) => ({
      ...one,
      horariosDisponiveis: [...new Set(one.horariosDisponiveis)].filter((hour) => /\d:\d\d/.test(hour)),
    }))
    .filter(({ horariosDisponiveis }) => horariosDisponiveis.length > 0);

async function loadDays(
  source: Source,
  booking: BookingState,
  dates: string[],
  wish: HoursWish,
  signal: AbortSignal,
): Promise<Day[]> {
  const load = async (date: string) => ({ date, data: free(await source.getHours(booking, date, wish)).sort(byName) });
  const loaded: Day[] = [];
  if (source.getProfessionals) loaded.push(...(await Promise.all(dates.map(load))));
  else {
    // These back ends are asked for one day after the other; one that fails does not take the others down.
    let failure: unknown;
    for (const date of dates) {
      // A day that is asked for after the step was left would tell of its failure over the next screen.
      if (signal.aborted) break;
      await load(date).then(
        (day) => loaded.push(day),
        (error: unknown) => (failure = error),
      );
    }
    if (failure && loaded.length === 0) throw failure;
  }
  return loaded.filter(({ data }) => data.length > 0);
}

/**
 * The unit's free hours: of the nearest days, of one day, or of one professional day by day. All is asked for anew at
 * another turn: on another day, and after another failed try to book.
 */
export function useFreeHours(turn: string) {
  const [filter, setFilter] = useState<HoursFilter>({});
  const { specialty, exam, selectedProvider } = useBooking(({ scheduleData }) => scheduleData);
  const { date, shift, professional } = filter;
  const about = [specialty, exam?.cdTipoExame, selectedProvider?.code, turn];
  const useDates = (of?: Professional) =>
    useBookingQuery('days', [...about, of?.cdPrestadorFisico], (from, booking) =>
      from.getDays(booking, { professional: of }),
    );
  const unitDates = useDates();
  // The same request while nobody is chosen.
  const dates = useDates(professional);
  const professionals = useBookingQuery(
    'professionals',
    about,
    async (source, booking) => (await source.getProfessionals?.(booking)) ?? [],
  );
  const wanted = date ? [date] : dates.data;
  const { source, now, options } = useBookingRequest('hours', [
    ...about,
    wanted,
    shift,
    professional?.cdPrestadorFisico,
  ]);
  const hours = useInfiniteQuery({
    ...options,
    enabled: wanted !== undefined,
    initialPageParam: 0,
    queryFn: ({ pageParam: from, signal }) =>
      loadDays(source, now(), wanted?.slice(from, from + DAYS) ?? [], { shift, professional }, signal),
    getNextPageParam: (_last, _all, from) =>
      professional && wanted && from + DAYS < wanted.length ? from + DAYS : undefined,
  });
  const days = hours.data?.pages.flat() ?? [];
  const { hasNextPage, isFetchingNextPage, fetchNextPage } = hours;
  const isError = dates.isError || (hours.isError && !isFetchingNextPage);
  const loadMore = () => {
    if (hasNextPage) void fetchNextPage({ cancelRefetch: false });
  };
  const retry = () => {
    if (dates.isError) void dates.refetch();
    else if (hours.data) loadMore();
    else void hours.refetch();
  };
  // A professional's next days may all be full, or have no hours at the wished time.
  const isSearching = days.length === 0 && hasNextPage && !isError;
  useEffect(() => {
    if (isSearching && !isFetchingNextPage) void fetchNextPage();
  }, [isSearching, isFetchingNextPage, fetchNextPage]);
  return {
    filter,
    setFilter,
    hasDates: (unitDates.data ?? []).length > 0,
    /** All on which the unit, or the chosen professional, has free hours. */
    dates: dates.data ?? [],
    professionals: professionals.data ?? [],
    days,
    isLoading: !isError && (hours.data === undefined || isSearching),
    isError,
    retry,
    isLoadingMore: isFetchingNextPage,
    loadMore,
  };
}
