import { skipToken, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { queryClient, QueryKeys } from '@/core/query';
import { useAuth } from '@/core/session';

import { getMostPriorityBill } from './bills';
import { getHomeDetails, type HomeDetailsRecord } from './homeDetails';
import { getObligationsListTavernio, regionalMember } from './regionalBills';

const startOfRun = Date.now();

async function load(): Promise<HomeDetailsRecord> {
  const record = await getHomeDetails();
  if (!record) throw new Error('The home data did not come.');
  return record;
}

const options = {
  // What the phone kept is loaded anew at once; what came in this run when `refreshHomeDetails` says so.
  staleTime: ({ state }: { state: { dataUpdatedAt: number } }) => (state.dataUpdatedAt < startOfRun ? 0 : Infinity),
  // The member has been told of a failure; asking again on the side would tell them once more.
  retry: false,
  retryOnMount: false,
};

/** The one shared record of the selected beneficiary: however many screens read it, there is one request. */
export function useHomeDetails() {
  const { token, selectedBeneficiary, infosBeneficiary } = useAuth();
  const queryKey = [QueryKeys.GET_HOME_SCHEDULES, selectedBeneficiary?.cdUsuarioC, selectedBeneficiary?.nuContrato];
  const enabled = Boolean(token && selectedBeneficiary);
  const { data, dataUpdatedAt, isFetching, isError, refetch } = useQuery({
    queryKey,
    queryFn: load,
    enabled,
    ...options,
  });

  const regional = regionalMember(infosBeneficiary);
  const { data: regionalBills } = useQuery({
    queryKey: [...queryKey, 'regionalBills'],
    queryFn: regional ? () => getObligationsListTavernio(regional) : skipToken,
    enabled,
    ...options,
  });
  const homeData = useMemo(() => {
    if (!data || !regionalBills?.length) return data;
    const bills = data.obligation ? [data.obligation, ...regionalBills] : regionalBills;
    return { ...data, obligation: getMostPriorityBill(bills) };
  }, [data, regionalBills]);
  const isFromLastRun = data !== undefined && dataUpdatedAt < startOfRun;

  return {
    /** From the last good answer; after a cold start what the phone kept. */
    homeData,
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
