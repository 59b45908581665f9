import { useEffect, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { carried } from '@/navigation/carried';
import { goHome, goTo } from '@/navigation/moves';
import { Navigators, RatingAppScreens } from '@/navigation/names';

import type { PendingAssessments } from './FiveStarsServiceHttp';
import { clockTime, NOT_INFORMED, placeOf, tag, tagEndOfVisit, tagValue } from './tagging';
import { useDecline } from './useDecline';
import { identity, usePendingReviews, withoutTwins } from './usePendingReviews';

export function useRepresentativeReviewsController(params?: { carried?: string }) {
  const [start] = useState(() => new Date());
  const known = carried<Partial<PendingAssessments>>(params)?.items;
  const { data: received, isFetching, isError, refetch } = usePendingReviews({ known });
  const declining = useDecline(async () => void refetch());
  const latest = withoutTwins(received ?? []);
  const list = latest.map(identity).join();
  // Each new list begins with its first card. It waits while the member is asked about a card of the former one.
  const [shown, setShown] = useState({ list, items: latest, index: 0 });
  if (shown.list !== list && !declining.isModalDisposedVisible) setShown({ list, items: latest, index: 0 });
  const { items } = shown;
  const selected = declining.failed ?? items[shown.index];

  const isNothingLeft = received?.length === 0 && !isFetching && !isError;
  useEffect(() => {
    if (isNothingLeft) goHome();
  }, [isNothingLeft]);

  // What is known is there to be rated while it is asked anew.
  const isLoading = isNothingLeft || (isFetching && items.length === 0);
  const count = isLoading ? 0 : items.length;
  useEffect(() => {
    if (count === 0) return;
    tag('VIEWED_MODAL_REVIEWS');
    tagValue('NUMBER_OF_REVIEWS', count);
    tagValue('TIMER_START_MODAL_5_STARS', clockTime());
  }, [count, items]);

  return {
    shown,
    setIndex: (index: number) => setShown({ ...shown, index }),
    hasSeveral: (received?.length ?? 0) > 1,
    isLoading,
    declining,
    retry: () => void refetch(),
    handleConfirmAssement: () => {
      tag('CLICK_RATE');
      declining.close();
      goTo(Navigators.RATING_APP_NAVIGATOR, RatingAppScreens.RATING, undefined, selected);
    },
    handleOpenAbandon: () => {
      tag('CLICK_DENY_RATE');
      declining.ask();
    },
    handleDisposeAssessment: () => {
      if (!selected) return showUnexpectedError();
      tag('CLICK_DISCARD_RATE', {
        questao_avaliacao: NOT_INFORMED,
        resposta_avaliacao: NOT_INFORMED,
        avaliacao_etapa_atual: NOT_INFORMED,
        ...placeOf(selected),
      });
      tagEndOfVisit(start);
      return declining.decline(selected);
    },
  };
}
