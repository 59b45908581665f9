import { useEffect, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { HttpStatusCode } from '@/core/vocabulary';
import { carried, goHome, goTo } from '@/navigation/moves';
import { Navigators, RatingAppScreens } from '@/navigation/names';

import type { PendingAssessment, PendingAssessments } from './FiveStarsServiceHttp';
import { clockTime, NOT_INFORMED, placeOf, tag, tagEndOfVisit, tagValue } from './tagging';
import { useDecline } from './useDecline';
import { usePendingReviews } from './usePendingReviews';

/** The back end lists an attendance twice now and then. */
export function withoutTwins(items: PendingAssessment[]): PendingAssessment[] {
  const identity = ({ keys }: PendingAssessment) => [keys.cdatendimento, keys.cdusuario, keys.tipo].join('-');
  const first = new Map(items.toReversed().map((item) => [identity(item), item]));
  return items.filter((item) => first.get(identity(item)) === item);
}

export function useRepresentativeReviewsController(params?: { carried?: string }) {
  const [start] = useState(() => new Date());
  const { data: answer, isFetching, dataUpdatedAt, refetch } = usePendingReviews();
  // Each new list begins with its first card.
  const [shown, setShown] = useState({ list: 0, index: 0 });
  const index = shown.list === dataUpdatedAt ? shown.index : 0;

  // What the home already had counts until a good answer comes.
  const handedOver = carried<Partial<PendingAssessments>>(params)?.items ?? [];
  const received = (answer?.statusCode === HttpStatusCode.ok && answer.body?.items) || handedOver;
  const items = withoutTwins(received);
  const selected = items[index];

  const isNothingLeft = answer?.statusCode === HttpStatusCode.noContent && !isFetching;
  useEffect(() => {
    if (isNothingLeft) goHome();
  }, [isNothingLeft]);

  const count = isFetching || isNothingLeft ? 0 : items.length;
  useEffect(() => {
    if (count === 0) return;
    tag('VIEWED_MODAL_REVIEWS');
    tagValue('NUMBER_OF_REVIEWS', count);
    tagValue('TIMER_START_MODAL_5_STARS', clockTime());
  }, [count, dataUpdatedAt]);

  const declining = useDecline(async () => void refetch());

  return {
    items,
    index,
    setIndex: (next: number) => setShown({ list: dataUpdatedAt, index: next }),
    hasSeveral: received.length > 1,
    isLoading: isFetching || isNothingLeft,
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
