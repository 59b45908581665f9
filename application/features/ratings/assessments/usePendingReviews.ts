import { useQuery } from '@tanstack/react-query';

import { useAuth } from '@/core/session';

import { AssessmentRequestEnum, FiveStarsServiceHttp } from './FiveStarsServiceHttp';

/** The list of the screens on which attendances are rated. Both share it: what one takes off, the other no longer shows. */
export function usePendingReviews({ enabled = true } = {}) {
  const { selectedBeneficiary } = useAuth();
  return useQuery({
    queryKey: [AssessmentRequestEnum.GET_PENDING_REVIEWS_FIVE_STARS, selectedBeneficiary?.cdUsuarioC],
    queryFn: () => new FiveStarsServiceHttp().getStars(),
    enabled,
    retry: false,
    refetchOnWindowFocus: false,
  });
}
