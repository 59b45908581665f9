import { useQuery } from '@tanstack/react-query';

import { holdsFor, QueryKeys } from '@/core/query';
import { useAuth } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';

import { loadBanners, loadBannersV2 } from './loadBanners';

const HOUR = 3_600_000;

/** The home's banners, from the one of the two ad services that is switched on. */
export function useBanners() {
  const { planType, selectedBeneficiary } = useAuth();
  const visible = useFeatureFlagQuery(FeatureNameEnum.VISIBLE_BANNERS);
  const isV2 = useFeatureFlagQuery(FeatureNameEnum.BANNERS_V2);
  const isUndecided = visible.isPlaceholderData || (visible.data === true && isV2.isPlaceholderData);
  const enabled = visible.data === true && !isUndecided;
  const { data, isFetching } = useQuery({
    queryKey: [isV2.data ? QueryKeys.GET_BANNERS_V2 : QueryKeys.GET_BANNERS, selectedBeneficiary?.cdUsuarioC, planType],
    queryFn: () => (isV2.data ? loadBannersV2() : loadBanners(planType)),
    enabled,
    // The banners stay the same while the member comes and goes.
    staleTime: Infinity,
    refetchOnWindowFocus: holdsFor(HOUR),
  });
  return { banners: (enabled && data) || [], isFetchingBanners: isUndecided || isFetching };
}
