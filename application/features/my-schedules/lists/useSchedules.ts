import { useQuery } from '@tanstack/react-query';
import { useEffect, useMemo } from 'react';

import { onReturn } from '@/core/platform/foreground';
import { QueryKeys, renewShown } from '@/core/query';
import { useAuth } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { PlanTypes } from '@/core/vocabulary';
import { useWaiting } from '@/design-system';
import { useHomeDetails } from '@/features/home-data';
import {
  getSchedulesHistory,
  mapScheduleHistoryItem,
  provesGone,
  ScheduleTypesEnum,
  type ScheduleItem,
} from '@/features/schedules';

export interface Schedules {
  schedules: readonly ScheduleItem[];
  /** Nothing can be said yet. */
  isLoading: boolean;
  isError: boolean;
  /** Some could not be read, or what shows may be out of date. */
  areSomeMissing?: boolean;
  reload: () => void;
}

/**
 * The appointments to come, from the record that the home shows too. `isGone` tells whether an appointment that is
 * missing there was certainly cancelled or moved.
 */
export function useUpcoming(): Schedules & { isGone: (schedule: ScheduleItem) => boolean } {
  const { homeData, isHomeDataLoading, isHomeDataError, areSchedulesMissing, retryHomeData } = useHomeDetails();
  const schedules = homeData?.schedules ?? [];
  const isEmpty = schedules.length === 0;
  return {
    schedules,
    isGone: (schedule) =>
      homeData !== undefined &&
      provesGone({ isWhole: !homeData.areSchedulesMissing, withSurgeries: !homeData.areSurgeriesHidden }, schedule),
    isLoading: isHomeDataLoading && (!homeData || (isHomeDataError && isEmpty)),
    isError: areSchedulesMissing && isEmpty,
    areSomeMissing: areSchedulesMissing && !isHomeDataLoading,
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
  const isEmpty = schedules.length === 0;
  return {
    schedules,
    isLoading: isToggleOpen || (isFetching && (!data || (isError && isEmpty))),
    isError: isError && isEmpty,
    areSomeMissing: isError && !isFetching,
    reload: () => void refetch(),
  };
}

const hasSomething = ({ schedules, isLoading, isError }: Schedules) => !isLoading && (isError || schedules.length > 0);

/** The lists stand in tabs once one of them has something to tell; a dental plan has no history. */
export function useHasTabs(): boolean {
  const { selectedBeneficiary } = useAuth();
  const hasUpcoming = hasSomething(useUpcoming());
  const hasHistory = hasSomething(useHistory());
  return selectedBeneficiary?.tipoPlanoC !== PlanTypes.ODONTO && (hasUpcoming || hasHistory);
}

/** Loads the appointments to come as the member opens them, and as they come back to the app. */
export function useFreshSchedules(): void {
  const { retryHomeData } = useHomeDetails();
  useEffect(() => {
    void retryHomeData({ cancelRefetch: false });
    return onReturn(() => void renewShown({ queryKey: [QueryKeys.GET_HOME_SCHEDULES] }));
  }, [retryHomeData]);
}
