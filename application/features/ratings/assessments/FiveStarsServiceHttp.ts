import { FactoryKeys, provide } from '@/core/container';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

/** Under which keys the query cache holds what is asked of the service. */
export const AssessmentRequestEnum = {
  GET_PENDING_REVIEWS_HOME: 'get-pending-reviews-home',
  GET_PENDING_REVIEWS_FIVE_STARS: 'get-pending-reviews-five-stars',
  POST_ASSESSMENT: 'post-assessment',
  PUT_ASSESSMENT: 'put-assessment',
} as const;

export const AssessmentStatusEnum = { NAO_AVALIADO: 0, AVALIADA: 1, NAO_AVALIAR: 4 } as const;

/** The kinds of attendance. */
export const AssessmentTypeEnum = {
  URGENCY_CONSULTATION: 1,
  ELECTIVE_CONSULTATION: 2,
  CRED_NETWORK_CONSULTATION: 3,
  TREATMENT: 4,
  DENTAL: 5,
  ELECTIVE_TELECONSULTATION: 6,
  URGENCY_TELECONSULTATION: 7,
  LABORATORY_EXAMS: 8,
  EXAMS_IMAGE: 9,
  ADMISSION_CLI_ELECTIVE: 10,
  ADMISSION_CLI_URGENCY: 11,
  ADMISSION_CIR_ELECTIVE: 12,
  ADMISSION_CIR_URGENCY: 13,
  PGC: 14,
} as const;

export interface FollowUpQuestion {
  id_quest_3estrelas_abaixo: number | string;
  /** "Outros" is no question, but the place of a comment. */
  descricao: string;
  possiveis_respostas: string[];
}

/** One thing to give stars for. */
export interface Motivator {
  id: number;
  titulo: string;
  descricao: string;
  /** Asked when it gets three stars or fewer. */
  questoes_3_estrelas_abaixo?: FollowUpQuestion[];
}

type Code = number | string;

/** An attendance that waits for the member's opinion. */
export interface PendingAssessment {
  keys: { cdatendimento: Code; cdusuario: Code; tipo: Code };
  values: {
    email: string;
    especialidade: string;
    local: string;
    info?: { info?: string[] };
    motivadores?: { motivadores?: Motivator[] };
  };
}

export interface PendingAssessments {
  count: number;
  items: PendingAssessment[];
}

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

  async getStars(): Promise<HttpResponse<PendingAssessments>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.fiveStars });
  }

  async toEvaluate(body: AssessmentRequest): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'post', url: this.routes.fiveStars, body, once: true });
  }

  async toDenyEvaluate(body: DeclineRequest): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'put', url: this.routes.fiveStars, body, once: true });
  }
}

export const fiveStarsService = provide(FactoryKeys.FiveStarsService, () => new FiveStarsServiceHttp());
