import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';

import { useToday } from '@/core/device';
import { toSharedTime } from '@/core/http';
import { QueryKeys, renewShown } from '@/core/query';
import { useAuth } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { appointmentInstant, isOver } from '@/features/schedules';

import { getHomeDetails, type HomeDetailsRecord } from './homeDetails';

const startOfRun = Date.now();

/** A query for something that the home loads again each time the member comes back to it. */
export function useHomeQuery<Data>(load: () => Promise<Data>, name?: string, isWanted = true) {
  const { token, selectedBeneficiary } = useAuth();
  const query = useQuery({
    queryKey: [
      QueryKeys.GET_HOME_SCHEDULES,
      selectedBeneficiary?.cdUsuarioC,
      selectedBeneficiary?.nuContrato,
      ...(name ? [name] : []),
    ],
    queryFn: load,
    enabled: Boolean(token && selectedBeneficiary) && isWanted,
    // Answers from the last run of the app are loaded again at once, those of this run only when something has changed.
    staleTime: ({ state }) => (state.dataUpdatedAt < startOfRun ? 0 : Infinity),
    // The member has been told of the failure. If another screen asked again by itself, they would be told once more.
    refetchOnMount: ({ state }) => state.status !== 'error',
    retryOnMount: false,
  });
  const isFromLastRun = query.data !== undefined && query.dataUpdatedAt < startOfRun;
  return {
    data: query.data,
    updatedAt: query.dataUpdatedAt,
    isFetching: query.isFetching,
    /** A request is under way. What the phone kept shows meanwhile, so it does not count as loading. */
    isLoading: query.isFetching && !isFromLastRun,
    isError: query.isError,
    retry: query.refetch,
  };
}

async function load(): Promise<HomeDetailsRecord> {
  const record = await getHomeDetails();
  if (!record) throw new Error('The home data did not come.');
  return record;
}

/**
 * Removes appointments of former days from a record that the phone has kept. Without network that record may be all
 * there is. A teleconsultation that has begun just before midnight stays until its room closes.
 */
function leftOf(record: HomeDetailsRecord, updatedAt: number, today: string): HomeDetailsRecord {
  const [year = 0, month = 1, day = 1] = today.split('-').map(Number);
  const start = new Date(year, month - 1, day).getTime();
  // The days are those of the back end's clock, so the record's time must be too. By the clock of a phone that is days
  // behind, the newest record would be from a former day, and the home would wait for a newer one for ever.
  if (toSharedTime(updatedAt) >= start) return record;
  const schedules = record.schedules.filter((one) => {
    const instant = appointmentInstant(one);
    return !(instant.getTime() < start && isOver(instant));
  });
  return schedules.length < record.schedules.length ? { ...record, schedules } : record;
}

/** The one shared record of the selected beneficiary: however many screens read it, there is one request. */
export function useHomeDetails() {
  const { data, updatedAt, isFetching, isLoading, isError, retry } = useHomeQuery(load);
  const today = useToday();
  const homeData = useMemo(() => data && leftOf(data, updatedAt, today), [data, updatedAt, today]);
  // All appointments that the phone had kept have passed, so there may be new ones.
  const areAllOver = homeData !== data && homeData?.schedules.length === 0;
  useEffect(() => {
    if (areAllOver) void retry({ cancelRefetch: false });
  }, [areAllOver, retry]);
  // The toggle was answered only after the appointments had come.
  const { data: withSurgeries } = useFeatureFlagQuery(FeatureNameEnum.MY_SCHEDULES_SURGERY);
  const lacksSurgeries = withSurgeries === true && data?.areSurgeriesHidden === true;
  useEffect(() => {
    if (lacksSurgeries) void renewShown({ queryKey: [QueryKeys.GET_HOME_SCHEDULES] });
  }, [lacksSurgeries, updatedAt]);
  return {
    /** From the last good answer; after a cold start what the phone kept. */
    homeData,
    isHomeDataLoading: isLoading || (areAllOver && (isFetching || !isError)),
    /** The last request failed: say so, also where there is older data, and never take it for "nothing there". */
    isHomeDataError: isError,
    /**
     * The same for the appointments and for the bill: true if they could not be read, so that nobody takes them for
     * "none".
     */
    areSchedulesMissing: isError || homeData?.areSchedulesMissing === true,
    isBillMissing: isError || homeData?.isBillMissing === true,
    retryHomeData: retry,
  };
}
