import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { QueryKeys, renewShown } from '@/core/query';
import { useAuth } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';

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
  const { data: homeData, updatedAt, isLoading, isError, retry } = useHomeQuery(load);
  // The toggle was answered only after the appointments had come.
  const { data: withSurgeries } = useFeatureFlagQuery(FeatureNameEnum.MY_SCHEDULES_SURGERY);
  const lacksSurgeries = withSurgeries === true && homeData?.areSurgeriesHidden === true;
  useEffect(() => {
    if (lacksSurgeries) void renewShown({ queryKey: [QueryKeys.GET_HOME_SCHEDULES] });
  }, [lacksSurgeries, updatedAt]);
  return {
    /** From the last good answer; after a cold start what the phone kept. */
    homeData,
    isHomeDataLoading: isLoading,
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
