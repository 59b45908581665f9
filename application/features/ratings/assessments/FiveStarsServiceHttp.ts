import { FactoryKeys, provide } from '@/core/container';
import { code, list, listOrNone, number, object, optional, text, withDefault, word, type ValueOf } from '@/core/fields';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

/** The query keys of what this service answers. */
export const AssessmentRequestEnum = {
  GET_PENDING_REVIEWS_HOME: 'get-pending-reviews-home',
  GET_PENDING_REVIEWS_FIVE_STARS: 'get-pending-reviews-five-stars',
  POST_ASSESSMENT: 'post-assessment',
  PUT_ASSESSMENT: 'put-assessment',
} as const;

export const AssessmentStatusEnum = { NAO_AVALIADO: 0, AVALIADA: 1, NAO_AVALIAR: 4 } as const;

const question = object({
  id_quest_3estrelas_abaixo: code,
  /** "Outros" is no question, but the place of a comment. */
  descricao: word,
  possiveis_respostas: listOrNone(text),
});
export type FollowUpQuestion = ValueOf<typeof question>;

/** One thing to give stars for. */
const motivator = object({
  id: number,
  titulo: withDefault(text, ''),
  descricao: withDefault(text, ''),
  /** Asked when it gets three stars or fewer. */
  questoes_3_estrelas_abaixo: optional(list(question)),
});
export type Motivator = ValueOf<typeof motivator>;

/** An attendance that waits for the member's opinion. */
const pendingAssessment = object({
  keys: object({ cdatendimento: code, cdusuario: code, tipo: code }),
  values: object({
    email: withDefault(text, ''),
    especialidade: withDefault(text, ''),
    local: withDefault(text, ''),
    info: optional(object({ info: optional(list(text)) })),
    motivadores: optional(object({ motivadores: optional(list(motivator)) })),
  }),
});
export type PendingAssessment = ValueOf<typeof pendingAssessment>;

export const pendingAssessments = object({ count: withDefault(number, 0), items: list(pendingAssessment) });
export type PendingAssessments = ValueOf<typeof pendingAssessments>;

export interface AssessmentRequest {
  items: [
    PendingAssessment['keys'] & {
      canal: '';
      dtinsercao: string;
      email: string;
      origem: '';
      status: string;
      /** The answers, as JSON. */
      avaliacao: string;
    },
  ];
}

export interface DeclineRequest {
  cdatendimento: string;
  cdusuario: string;
  status: number;
  tipo: string;
}

export class FiveStarsServiceHttp {
  routes = { fiveStars: '/v1/five-stars-flow/five-stars' };

  async getStars(): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.fiveStars });
  }

  async toEvaluate(body: AssessmentRequest): Promise<HttpResponse> {
    return this.change('post', body);
  }

  async toDenyEvaluate(body: DeclineRequest): Promise<HttpResponse> {
    return this.change('put', body);
  }

  private async change(method: 'post' | 'put', body: object): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method, url: this.routes.fiveStars, body, once: true });
  }
}

export const fiveStarsService = provide(FactoryKeys.FiveStarsService, () => new FiveStarsServiceHttp());
