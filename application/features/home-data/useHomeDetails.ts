import { useQuery } from '@tanstack/react-query';

import { queryClient, QueryKeys } from '@/core/query';
import { useAuth } from '@/core/session';

import { getHomeDetails, type HomeDetailsRecord } from './homeDetails';

const startOfRun = Date.now();

async function load(): Promise<HomeDetailsRecord> {
  const record = await getHomeDetails();
  if (!record) throw new Error('The home data did not come.');
  return record;
}

/** The one shared record of the selected beneficiary: however many screens read it, there is one request. */
export function useHomeDetails() {
  const { token, selectedBeneficiary } = useAuth();
  const { data, dataUpdatedAt, isFetching, isError, refetch } = useQuery({
    queryKey: [QueryKeys.GET_HOME_SCHEDULES, selectedBeneficiary?.cdUsuarioC, selectedBeneficiary?.nuContrato],
    queryFn: load,
    enabled: Boolean(token && selectedBeneficiary),
    // What the phone kept is loaded anew at once; what came in this run when `refreshHomeDetails` says so.
    staleTime: ({ state }) => (state.dataUpdatedAt < startOfRun ? 0 : Infinity),
    // The member has been told of a failure; asking again on the side would tell them once more.
    retry: false,
    retryOnMount: false,
  });
  const isFromLastRun = data !== undefined && dataUpdatedAt < startOfRun;

  return {
    /** From the last good answer; after a cold start what the phone kept. */
    homeData: data,
    /** A request is under way. What the phone kept shows meanwhile, so it does not count as loading. */
    isHomeDataLoading: isFetching && !isFromLastRun,
    /** The last request failed: say so, also where there is older data, and never take it for "nothing there". */
    isHomeDataError: isError,
    retryHomeData: refetch,
  };
}

/** Loads the record again for whoever shows it, when the member comes back to it. A request under way counts. */
export function refreshHomeDetails(): Promise<void> {
  return queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_HOME_SCHEDULES] }, { cancelRefetch: false });
}
