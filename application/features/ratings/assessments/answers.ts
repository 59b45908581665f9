import { array, mixed, number, object, string } from 'yup';

import type { TextKey } from '@/core/translations';
import { twoDigits } from '@/core/utils';

import {
  AssessmentStatusEnum,
  type AssessmentRequest,
  type DeclineRequest,
  type Motivator,
  type PendingAssessment,
} from './FiveStarsServiceHttp';

export const OTHERS = 'Outros';

export interface Answer {
  id: number | string;
  resposta: string;
}

/** What the member fills in at one step. */
export interface StepForm {
  /** 0 until a star is chosen. */
  score: number;
  answers: Answer[];
  comment: string;
}

interface NegativeAnswer {
  id_motivador: string;
  id_quest_3estrelas_abaixo?: number | string;
  resposta: string;
}

/** What is kept of a finished step, as the back end reads it. */
export interface StepAnswer {
  id_motivador: string;
  nota: number;
  nota_negativa: NegativeAnswer[];
}

const SCORE: TextKey = 'RATE_SERVICE.VALIDATIONS.SCORE';
const QUESTION: TextKey = 'RATE_SERVICE.VALIDATIONS.QUESTION';

/** Few stars ask for an answer to each question. The messages are keys of the dictionary. */
export const assessmentSchema = (questionCount: number) =>
  object({
    score: number().required().min(1, SCORE).max(5),
    answers: array()
      .of(mixed<Answer>().required())
      .default([])
      .test(
        'answers-required',
        QUESTION,
        (answers, { parent }) => parent.score >= 4 || answers.length === questionCount,
      ),
    comment: string().default(''),
  });

/** The motivators in the order of their steps. */
export const stepsOf = ({ values }: PendingAssessment): Motivator[] =>
  [...(values.motivadores?.motivadores ?? [])].sort((one, other) => one.id - other.id);

export const questionsOf = (motivator?: Motivator) =>
  (motivator?.questoes_3_estrelas_abaixo ?? []).filter(
    ({ descricao, possiveis_respostas: answers }) => descricao !== OTHERS && answers.length > 0,
  );

/** Replaces the answer to a question in its place. */
export const withAnswer = (answers: Answer[], answer: Answer): Answer[] =>
  answers.some(({ id }) => id === answer.id)
    ? answers.map((one) => (one.id === answer.id ? answer : one))
    : [...answers, answer];

export function answerOfStep(motivator: Motivator, { score, answers, comment }: StepForm): StepAnswer {
  const id_motivador = String(motivator.id);
  if (score > 3) return { id_motivador, nota: score, nota_negativa: [] };
  const others = motivator.questoes_3_estrelas_abaixo?.find(({ descricao }) => descricao === OTHERS);
  const id = others?.id_quest_3estrelas_abaixo;
  return {
    id_motivador,
    nota: score,
    nota_negativa: [
      ...answers.map((answer) => ({
        id_motivador,
        id_quest_3estrelas_abaixo: answer.id,
        resposta: answer.resposta,
      })),
      ...(comment
        ? [{ id_motivador, ...(id !== undefined && { id_quest_3estrelas_abaixo: id }), resposta: comment }]
        : []),
    ],
  };
}

/** A step taken again replaces what it held before. */
export const withStep = (saved: StepAnswer[], step: StepAnswer): StepAnswer[] =>
  saved.some(({ id_motivador }) => id_motivador === step.id_motivador)
    ? saved.map((one) => (one.id_motivador === step.id_motivador ? step : one))
    : [...saved, step];

/** "dd-MM-yyyy HH:mm:ss" */
const writtenMoment = (date: Date) =>
  `${[date.getDate(), date.getMonth() + 1, date.getFullYear()].map(twoDigits).join('-')} ${date.toTimeString().slice(0, 8)}`;

export const assessmentRequest = ({ keys, values }: PendingAssessment, answers: StepAnswer[]): AssessmentRequest => ({
  items: [
    {
      cdatendimento: keys.cdatendimento,
      canal: '',
      cdusuario: keys.cdusuario,
      dtinsercao: writtenMoment(new Date()),
      email: values.email,
      origem: '',
      status: String(AssessmentStatusEnum.AVALIADA),
      tipo: keys.tipo,
      avaliacao: JSON.stringify(answers),
    },
  ],
});

export const declineRequest = ({ keys }: PendingAssessment): DeclineRequest => ({
  cdatendimento: String(keys.cdatendimento),
  cdusuario: String(keys.cdusuario),
  status: AssessmentStatusEnum.NAO_AVALIAR,
  tipo: String(keys.tipo),
});
