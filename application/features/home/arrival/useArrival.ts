import { useFocusEffect, useIsFocused, useNavigation, type NavigationProp } from '@react-navigation/native';
import { useCallback, useEffect, useReducer, useRef } from 'react';

import { createMemberStore } from '@/core/session';
import { HttpStatusCode } from '@/core/vocabulary';
import { useDotareHome } from '@/features/family-doctor';
import { useNotices } from '@/features/notices';
import { useAssessments } from '@/features/ratings';
import { goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';
import { openOverlays } from '@/navigation/openOverlays';
import { holdRest } from '@/navigation/place';

import { decideArrival } from './decideArrival';

export type HomeParams = {
  /** The member left the notices after an error. */
  ignoreNotices?: boolean;
  /** The member has read the notices. */
  fetchFiveStarsAgain?: boolean;
};

/** What was known when the member was last led somewhere, and whether they have left the notices behind in this run. */
const decided = createMemberStore(() => ({ inputs: '', arePassed: false }));

/**
 * Tells whether the member may be led away from the home. Whoever is in a drawer or dialog is left there until they close
 * it, and whoever has pressed something that may still open until they come home again.
 */
function useIsFree(): () => boolean {
  const isFree = useRef<() => boolean>(undefined);
  const [, lookAgain] = useReducer((looks: number) => looks + 1, 0);
  useFocusEffect(
    useCallback(() => {
      isFree.current = holdRest();
      return openOverlays.onTurn(lookAgain);
    }, []),
  );
  return () => isFree.current?.() === true;
}

/**
 * Leads a member who comes home to what waits for them: notices as soon as they are there, then the family doctor's
 * welcome or services to rate. Decides again when notices or services to rate have changed.
 */
export function useArrival({ ignoreNotices = false, fetchFiveStarsAgain = false }: HomeParams = {}) {
  const navigation = useNavigation<NavigationProp<Record<string, HomeParams>>>();
  const isFocused = useIsFocused();
  const isFree = useIsFree();
  const { data: notices, isFetching: areNoticesPending } = useNotices();
  const { assessmentsData, isFiveStarsFetching, handleRedirectToReviews } = useAssessments();
  const welcome = useDotareHome();

  const hasReviews = (assessmentsData?.count ?? 0) > 0;
  const isRestKnown = !isFiveStarsFetching && welcome.isWelcomeDecided;
  const comesFromNotices = ignoreNotices || fetchFiveStarsAgain;

  useEffect(() => {
    if (!isFocused || areNoticesPending || !isFree()) return;
    const former = decided.getState();
    const arePassed = former.arePassed || comesFromNotices;
    const hasNotices = !arePassed && notices?.statusCode === HttpStatusCode.ok && Boolean(notices.body?.length);
    if (!hasNotices && !isRestKnown) return;
    const inputs = JSON.stringify([notices, assessmentsData, arePassed]);
    // On the route the mark would outlive the member, and the next one's notices would not open.
    if (comesFromNotices) navigation.setParams({ ignoreNotices: undefined, fetchFiveStarsAgain: undefined });
    if (inputs === former.inputs) return;
    decided.setState({ arePassed, inputs });

    const arrival = decideArrival({
      noticesStatus: notices?.statusCode,
      hasNotices,
      isWelcomeDue: welcome.isWelcomeDue,
      hasReviews,
    });
    if (arrival === 'notices') {
      goTo(Screens.NOTICES, undefined, undefined, { notices: notices?.body });
    }
    if (arrival === 'welcome') welcome.dotareWelcomeDrawerRef.current?.open();
    if (arrival === 'reviews') handleRedirectToReviews();
  });

  const goOnToReviews = () => {
    if (hasReviews && !isFiveStarsFetching) handleRedirectToReviews();
  };
  return { welcome, goOnToReviews };
}
