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

/** What was known when the member was last led somewhere. */
const decided = createMemberStore(() => ({ inputs: '', passedNotices: [] as unknown[] }));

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
 * Leads a member who comes home to what waits for them: notices, the family doctor's welcome, services to rate. Decides
 * once everything is known, and again when notices or services to rate have changed.
 */
export function useArrival({ ignoreNotices = false, fetchFiveStarsAgain = false }: HomeParams = {}) {
  const navigation = useNavigation<NavigationProp<Record<string, HomeParams>>>();
  const isFocused = useIsFocused();
  const isFree = useIsFree();
  const { data: notices, isFetching: areNoticesPending } = useNotices();
  const { assessmentsData, isFiveStarsFetching, handleRedirectToReviews } = useAssessments();
  const welcome = useDotareHome();

  const hasReviews = (assessmentsData?.count ?? 0) > 0;
  const isSettled = isFocused && !areNoticesPending && !isFiveStarsFetching && welcome.isWelcomeDecided;
  const comesFromNotices = ignoreNotices || fetchFiveStarsAgain;

  useEffect(() => {
    if (!isSettled || !isFree()) return;
    const former = decided.getState();
    const waiting = (notices?.statusCode === HttpStatusCode.ok && notices.body?.map((one) => one.cdComunicado)) || [];
    const passedNotices = comesFromNotices ? [...former.passedNotices, ...waiting] : former.passedNotices;
    const inputs = JSON.stringify([notices, assessmentsData, passedNotices]);
    // On the route the mark would outlive the member, and the next one's notices would not open.
    if (comesFromNotices) navigation.setParams({ ignoreNotices: undefined, fetchFiveStarsAgain: undefined });
    if (inputs === former.inputs) return;
    decided.setState({ passedNotices, inputs });

    const arrival = decideArrival({
      noticesStatus: notices?.statusCode,
      hasNotices: waiting.some((code) => !passedNotices.includes(code)),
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
