import { useQuery } from '@tanstack/react-query';

import { badStatusOf, FailedAnswer } from '@/core/http';
import { useAuth, useIsWithoutRights } from '@/core/session';
import { HttpStatusCode } from '@/core/vocabulary';
import { goTo } from '@/navigation/moves';
import { Navigators, RatingAppScreens } from '@/navigation/names';

import { AssessmentRequestEnum, fiveStarsService, pendingAssessments } from './FiveStarsServiceHttp';

/** The attendances that wait for the member's opinion, for the home. Holders without rights are not asked for any. */
export function useAssessments() {
  const { selectedBeneficiary, infosBeneficiary } = useAuth();
  const { isWithoutRight } = useIsWithoutRights();
  const { data, isLoading, isFetching } = useQuery({
    queryKey: [AssessmentRequestEnum.GET_PENDING_REVIEWS_HOME, selectedBeneficiary?.cdUsuarioC],
    queryFn: async () => {
      const { statusCode, body } = await fiveStarsService().getStars();
      if (badStatusOf({ statusCode })) throw new FailedAnswer('assessments', statusCode);
      return statusCode === HttpStatusCode.ok ? pendingAssessments.read(body, 'assessments') : null;
    },
    enabled: !!infosBeneficiary && !isWithoutRight,
    // The home asks anew each time the member comes back to it.
    staleTime: Infinity,
  });
  return {
    assessmentsData: data ?? undefined,
    isFiveStarsLoading: isLoading,
    isFiveStarsFetching: isFetching,
    handleRedirectToReviews: () =>
      goTo(Navigators.RATING_APP_NAVIGATOR, RatingAppScreens.REPRESENTATIVE_REVIEWS, undefined, data ?? {}),
  };
}
