import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';

import { useToday } from '@/core/device';
import { QueryKeys } from '@/core/query';
import { useAuth } from '@/core/session';
import { appointmentInstant } from '@/features/schedules';

import { getHomeDetails, type HomeDetailsRecord } from './homeDetails';

const startOfRun = Date.now();

/** Of what the home asks again each time the member comes back to it. */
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
    // What the phone kept is loaded anew at once; what came in this run when something has changed.
    staleTime: ({ state }) => (state.dataUpdatedAt < startOfRun ? 0 : Infinity),
    // The member has been told of a failure; asking again on the side would tell them once more.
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

/** Of a record from a former day what has not passed since; without network it may be all there is. */
function leftOf(record: HomeDetailsRecord, updatedAt: number, today: string): HomeDetailsRecord {
  const [year = 0, month = 1, day = 1] = today.split('-').map(Number);
  const start = new Date(year, month - 1, day).getTime();
  if (updatedAt >= start) return record;
  const schedules = record.schedules.filter((one) => !(appointmentInstant(one).getTime() < start));
  return schedules.length < record.schedules.length ? { ...record, schedules } : record;
}

/** The one shared record of the selected beneficiary: however many screens read it, there is one request. */
export function useHomeDetails() {
  const { data, updatedAt, isFetching, isLoading, isError, retry } = useHomeQuery(load);
  const today = useToday();
  const homeData = useMemo(() => data && leftOf(data, updatedAt, today), [data, updatedAt, today]);
  // Nobody knows what comes after appointments that have all passed.
  const areAllOver = homeData !== data && homeData?.schedules.length === 0;
  useEffect(() => {
    if (areAllOver) void retry({ cancelRefetch: false });
  }, [areAllOver, retry]);
  return {
    /** From the last good answer; after a cold start what the phone kept. */
    homeData,
    isHomeDataLoading: isLoading || (areAllOver && (isFetching || !isError)),
    /** The last request failed: say so, also where there is older data, and never take it for "nothing there". */
    isHomeDataError: isError,
    /** So it is with these where they could not be read. */
    areSchedulesMissing: isError || homeData?.areSchedulesMissing === true,
    isBillMissing: isError || homeData?.isBillMissing === true,
    retryHomeData: retry,
  };
}
