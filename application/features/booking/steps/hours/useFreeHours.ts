import { useInfiniteQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { normalizeString, searchFor } from '@/core/utils';
import {
  type FreeHours,
  type HoursWish,
  type Professional,
  type ShiftOptionCodeEnum,
  type Source,
} from '@/features/booking-core';

import { titleOf } from '../../components/titles';
import { useBooking, useBookingQuery, useBookingRequest, type BookingState } from '../../flow';

/** The number of days for which the hours are loaded at once. */
const DAYS = 3;

/** The filter for the free hours. It is a single record, so that only the answer to the latest change is shown. */
export interface HoursFilter {
  /** "dd/MM/yyyy". Without it, the nearest days are shown. */
  date?: string;
  shift?: ShiftOptionCodeEnum;
  professional?: Professional;
}

interface Day {
  date: string;
  data: FreeHours[];
}

const byName = (a: FreeHours, b: FreeHours) =>
  normalizeString(a.nmPrestadorFisico) < normalizeString(b.nmPrestadorFisico) ? -1 : 1;

export const holds = (name: string, term: string) => searchFor(term)(normalizeString(name));

/** Removes repeated hours, and professionals without any. */
const free = (professionals: FreeHours[]) =>
  professionals
    .map((one) => ({
      ...one,
      horariosDisponiveis: [...new Set(one.horariosDisponiveis)].filter((hour) => /\d:\d\d/.test(hour)),
    }))
    .filter(({ horariosDisponiveis }) => horariosDisponiveis.length > 0);

/**
 * Loads the hours of these days. For dentists and exams, days that fail are left out, unless all of them do. For visits
 * and teleconsultations none may fail.
 */
async function loadDays(
  source: Source,
  booking: BookingState,
  dates: string[],
  wish: HoursWish,
  signal: AbortSignal,
): Promise<Day[]> {
  // Visits and teleconsultations: only their back ends list the professionals.
  const areVisits = source.getProfessionals !== undefined;
  let failure: unknown;
  const load = async (date: string): Promise<Day[]> => {
    try {
      const found = await source.getHours(booking, date, wish);
      return found ? [{ date, data: free(found).sort(byName) }] : [];
    } catch (error) {
      failure = error;
      return [];
    }
  };
  const loaded: Day[] = [];
  if (areVisits) loaded.push(...(await Promise.all(dates.map(load))).flat());
  else {
    // These back ends expect one request after the other. If the step is closed, no more begin: their error dialog would
    // open over the next screen.
    for (const date of dates) if (!signal.aborted) loaded.push(...(await load(date)));
  }
  if (failure && (areVisits || loaded.length === 0)) throw failure;
  return loaded;
}

/**
 * Loads the free hours of the unit, for the nearest days or for one chosen day. If the member has chosen a professional,
 * more days follow as they scroll. When `turn` changes, everything is loaded again.
 */
export function useFreeHours(turn: string, term: string) {
  const [filter, setFilter] = useState<HoursFilter>({});
  const choice = useBooking((state) => state);
  const { specialty, exam, selectedProvider } = choice.scheduleData;
  const { date, shift, professional } = filter;
  const about = [specialty, exam?.cdTipoExame, selectedProvider?.code, turn];
  const useDates = (of?: Professional) =>
    useBookingQuery('days', [...about, of?.cdPrestadorFisico], (from, booking) =>
      from.getDays(booking, { professional: of }),
    );
  const unitDates = useDates();
  // As long as no professional is chosen, this is the same request as the one before.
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
    getNextPageParam: (_last, _all, from) => (wanted && from + DAYS < wanted.length ? from + DAYS : undefined),
  });
  // If the back end gives no list of professionals, the search filters the hours that are shown.
  const hasNames = professionals.isPending || (professionals.data ?? []).length > 0;
  const isNamed = !hasNames && !holds(titleOf(choice), term);
  const loaded = hours.data?.pages.flat() ?? [];
  const isFree = ({ data }: Day) => data.length > 0;
  const named = ({ date: day, data }: Day): Day => ({
    date: day,
    data: data.filter(({ nmPrestadorFisico }) => holds(nmPrestadorFisico, term)),
  });
  // A full day keeps its heading beside those that have free hours.
  const days = isNamed ? loaded.map(named).filter(isFree) : loaded.some(isFree) ? loaded : [];
  const { hasNextPage, isFetchingNextPage, fetchNextPage } = hours;
  const isError = dates.isError || (hours.isError && !isFetchingNextPage);
  const loadMore = () => {
    if (hasNextPage) void fetchNextPage({ cancelRefetch: false });
  };
  // If a professional's first days are full, the next ones follow by themselves.
  const isLookingOn = professional !== undefined && days.length === 0 && hasNextPage && !isError;
  useEffect(() => {
    if (isLookingOn) void fetchNextPage({ cancelRefetch: false });
  }, [isLookingOn, hours.data, fetchNextPage]);
  const retry = () => {
    if (dates.isError) void dates.refetch();
    else if (hours.data) loadMore();
    else void hours.refetch();
  };
  return {
    filter,
    setFilter,
    hasDates: (unitDates.data ?? []).length > 0,
    /** All days on which the unit or the chosen professional has free hours. The unit's stay until the others come. */
    dates: dates.data ?? unitDates.data ?? [],
    professionals: professionals.data ?? [],
    days,
    isLoading: isLookingOn || (!isError && hours.data === undefined),
    isError,
    retry,
    isLoadingMore: isFetchingNextPage,
    loadMore: professional && days.length > 0 ? loadMore : undefined,
  };
}
