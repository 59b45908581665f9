import { useQuery } from '@tanstack/react-query';

import { queryClient, QueryKeys } from '@/core/query';
import { useAuth } from '@/core/session';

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
    // What the phone kept is loaded anew at once; what came in this run when `refreshHomeDetails` says so.
    staleTime: ({ state }) => (state.dataUpdatedAt < startOfRun ? 0 : Infinity),
    // The member has been told of a failure; asking again on the side would tell them once more.
    refetchOnMount: ({ state }) => state.status !== 'error',
    retryOnMount: false,
  });
  const isFromLastRun = query.data !== undefined && query.dataUpdatedAt < startOfRun;
  return {
    data: query.data,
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

/** The one shared record of the selected beneficiary: however many screens read it, there is one request. */
export function useHomeDetails() {
  const { data: homeData, isLoading, isError, retry } = useHomeQuery(load);
  return {
    /** From the last good answer; after a cold start what the phone kept. */
    homeData,
    isHomeDataLoading: isLoading,
    /** The last request failed: say so, also where there is older data, and never take it for "nothing there". */
    isHomeDataError: isError,
    /** So it is with these where they could not be read. */
    areSchedulesMissing: isError || homeData?.areSchedulesMissing === true,
    isBillMissing: isError || homeData?.isBillMissing === true,
    retryHomeData: retry,
  };
}

/** Loads the record again for whoever shows it, when the member comes back to it. A request under way counts. */
export function refreshHomeDetails(): Promise<void> {
  return queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_HOME_SCHEDULES] }, { cancelRefetch: false });
}
