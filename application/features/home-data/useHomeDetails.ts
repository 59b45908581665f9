import { useQuery } from '@tanstack/react-query';

import { queryClient, QueryKeys } from '@/core/query';
import { useAuth } from '@/core/session';

import { getHomeDetails } from './homeDetails';

const startOfRun = Date.now();

/** The one shared record of the selected beneficiary; every screen that reads it shares the same request. */
export function useHomeDetails() {
  const { token, selectedBeneficiary } = useAuth();
  const { data, dataUpdatedAt, isFetching, isError, refetch } = useQuery({
    queryKey: [QueryKeys.GET_HOME_SCHEDULES, selectedBeneficiary?.cdUsuarioC, selectedBeneficiary?.nuContrato],
    queryFn: async () => {
      const record = await getHomeDetails();
      if (!record) throw new Error('The home data did not come.');
      return record;
    },
    enabled: Boolean(token && selectedBeneficiary),
    // The member has been told, and the request itself was repeated where that helps.
    retry: false,
  });
  const isFromLastRun = data !== undefined && dataUpdatedAt < startOfRun;

  return {
    /** From the last good answer; after a cold start what the phone kept. */
    homeData: data,
    /** A request is under way. What the phone kept shows meanwhile, so it does not count as loading. */
    isHomeDataLoading: isFetching && !isFromLastRun,
    /** The last request failed: say so, also where there is older data, and never take it for "nothing there". */
    isHomeDataError: isError,
    getHomeDetails,
    retryHomeData: refetch,
  };
}

/** Makes the record load again wherever it is on the screen. */
export function refreshHomeDetails(): Promise<void> {
  return queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_HOME_SCHEDULES] });
}
