import { RegisterEvent } from '@/core/reporting';
import { twoDigits } from '@/core/utils';

import type { PendingAssessment } from './FiveStarsServiceHttp';

export const FiveStarsTaggingEnum = {
  CLICK_CLOSE: 'click_x_avaliacao',
  CLICK_PREV_CAROUSEL: 'click_atendimento_anterior',
  CLICK_NEXT_CAROUSEL: 'click_proximo_atendimento',
  CLICK_RATE: 'click_avaliar_atendimento',
  CLICK_DENY_RATE: 'click_nao_quero_avaliar',
  CLICK_BACK_AND_RATE: 'click_voltar_e_realizar_avaliacao',
  CLICK_DISCARD_RATE: 'click_descartar_avaliacao',
  CLICK_STARS_RATE: 'click_estrelas_avaliacao',
  STEPS_RATE: 'etapas_5_estrelas',
  RATE_QUESTIONS: 'avaliacao_perguntas',
  CLICK_ADVANCE_RATE: 'click_avancar_avaliacao',
  CLICK_BACK_RATE: 'click_voltar_avaliacao',
  FINISH_RATE: 'realizou_avaliacao_com_sucesso',
  QUANTITY_OF_QUESTIONS: 'quantidade_perguntas',
  NUMBER_OF_REVIEWS: 'numero_de_avaliacoes',
  VIEWED_MODAL_REVIEWS: 'visualizou_modal_avaliacoes',
  TIMER_START_MODAL_5_STARS: 'timer_inicio_modal_5_estrelas',
  TIMER_END_MODAL_5_STARS: 'timer_fim_modal_5_estrelas',
  TIME_INTERACTION_MODAL: 'tempo_interacao_modal',
  START_TIMER_REVIEW: 'inicio_timer_avaliacao',
  END_TIMER_REVIEW: 'fim_timer_avaliacao',
  TIME_INTERACTION_REVIEW: 'tempo_interacao_avaliacao',
} as const;

type Tag = keyof typeof FiveStarsTaggingEnum;

export const NOT_INFORMED = 'Não informado';

export function tag(name: Tag, params?: Record<string, string | number>): void {
  void RegisterEvent(FiveStarsTaggingEnum[name], params);
}

/** For the events that carry one value, under a name spelled like their own. */
export const tagValue = (name: Tag, value: string | number) => tag(name, { [FiveStarsTaggingEnum[name]]: value });

/** The time on the phone's clock, as "HH:mm:ss". */
export const clockTime = (date = new Date()) =>
  [date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':');

export function differenceTwoDatesInHoursMinAndSec(start: Date, end: Date): string {
  const seconds = Math.trunc((end.getTime() - start.getTime()) / 1000);
  return [Math.trunc(seconds / 3600), Math.trunc(seconds / 60) % 60, seconds % 60].map(twoDigits).join(':');
}

/** The end of a visit that began at `start`. */
export function tagEndOfVisit(start: Date): void {
  const now = new Date();
  tagValue('TIMER_END_MODAL_5_STARS', clockTime(now));
  tagValue('TIME_INTERACTION_MODAL', differenceTwoDatesInHoursMinAndSec(start, now));
}

export const placeOf = ({ values }: PendingAssessment) => ({
  especialidade_avaliacao: values.especialidade,
  unidade_avaliacao: values.local,
});
