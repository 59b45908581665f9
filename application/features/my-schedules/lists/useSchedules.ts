import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';

import { onReturn } from '@/core/platform/foreground';
import { QueryKeys, renewShown } from '@/core/query';
import { useAuth } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { useWaiting } from '@/design-system';
import { useHomeDetails } from '@/features/home-data';
import {
  getSchedulesHistory,
  mapScheduleHistoryItem,
  ScheduleTypesEnum,
  type ScheduleItem,
} from '@/features/schedules';

export interface Schedules {
  schedules: readonly ScheduleItem[];
  /** Nothing can be said yet. */
  isLoading: boolean;
  isError: boolean;
  /** Some could not be read; the others show. */
  areSomeMissing?: boolean;
  reload: () => void;
}

/** The appointments to come: the record that the home shows too. */
export function useUpcoming(): Schedules {
  const { homeData, isHomeDataLoading, isHomeDataError, areSchedulesMissing, retryHomeData } = useHomeDetails();
  const schedules = homeData?.schedules ?? [];
  return {
    schedules,
    isLoading: isHomeDataLoading && (isHomeDataError || !homeData),
    isError: isHomeDataError || (areSchedulesMissing && schedules.length === 0),
    areSomeMissing: areSchedulesMissing,
    reload: () => void retryHomeData(),
  };
}

/** The past year's appointments, the latest first. */
export function useHistory(): Schedules {
  const { selectedBeneficiary } = useAuth();
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: [QueryKeys.GET_SCHEDULES_HISTORY, selectedBeneficiary?.cdUsuarioC],
    queryFn: getSchedulesHistory,
    enabled: selectedBeneficiary !== undefined,
    // Both tabs read it as they open.
    staleTime: 60_000,
  });
  const surgeries = useFeatureFlagQuery(FeatureNameEnum.MY_SCHEDULES_SURGERY);
  const isToggleOpen = useWaiting(surgeries.isPlaceholderData, 3000);
  const schedules = useMemo(
    () =>
      (data ?? [])
        .map(mapScheduleHistoryItem)
        .filter(({ tipoConsulta }) => surgeries.data || tipoConsulta !== ScheduleTypesEnum.SURGERY),
    [data, surgeries.data],
  );
  return {
    schedules,
    isLoading: isToggleOpen || (isFetching && (isError || !data)),
    isError,
    reload: () => void refetch(),
  };
}

/** Loads the appointments to come as the member opens them, and as they come back to the app. */
export function useFreshSchedules(): void {
  const { retryHomeData } = useHomeDetails();
  useEffect(() => {
    void retryHomeData({ cancelRefetch: false });
    return onReturn(() => void renewShown({ queryKey: [QueryKeys.GET_HOME_SCHEDULES] }));
  }, [retryHomeData]);
}
