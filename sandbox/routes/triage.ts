// The questions before some bookings: a chat for headaches, a tree of questions for orthopaedics in Campinas.
import { findPlace } from '../data/places';
import { answer, area, kept, needs, text } from '../frame/route';
import { authorization } from '../members/authorization';
import type { Member } from '../members/types';

interface Turn {
  messages: { description: string; answerOptions?: string[] }[];
  action?: { redirectTo: string; telemedicine?: string; specialtyCode?: number; specialtyDescription?: string };
}

const reasons = ['Primeira consulta', 'Retorno', 'Trato a tireoide', 'Outro motivo'];
const closing = (
  description: string,
  redirectTo: string,
  telemedicine = '',
  specialty: [number, string] = [0, ''],
) => ({
  messages: [{ description }],
  action: {
    redirectTo,
    ...(telemedicine && { telemedicine, specialtyCode: specialty[0], specialtyDescription: specialty[1] }),
  },
});
const generalist: [number, string] = [1, 'CLINICO GERAL'];

const opening: Turn = {
  messages: [
    { description: 'Vou fazer algumas perguntas para encontrar o atendimento certo para a sua dor de cabeça.' },
    { description: 'O que traz você até aqui?', answerOptions: reasons },
  ],
};

/** What the chat says to each answer that it has offered. */
const script: Record<string, Turn> = {
  'Primeira consulta': {
    messages: [
      {
        description: 'Um clínico geral pode avaliar você e pedir os exames. Quer agendar?',
        answerOptions: ['Sim', 'Falar com atendimento online'],
      },
    ],
  },
  Sim: closing('Certo! Vamos escolher o local e o horário.', 'AGENDAMENTO', 'N', generalist),
  'Falar com atendimento online': closing('Vou levar você ao atendimento online.', 'CENTRAL_ATENDIMENTO'),
  Retorno: closing('O retorno pode ser por teleconsulta. Vamos escolher o horário.', 'AGENDAMENTO', 'S', generalist),
  'Trato a tireoide': closing('O endocrinologista acompanha você nesse caso.', 'AGENDAMENTO', 'N', [
    25,
    'ENDOCRINOLOGIA',
  ]),
  'Outro motivo': {
    messages: [{ description: 'O que traz você até aqui?', answerOptions: [...reasons, 'Voltar'] }],
    action: { redirectTo: 'VOLTAR' },
  },
};

/** The answers that the chat awaits, by specialty. */
const awaited = kept((_member: Member) => new Map<string, string[]>());

interface Option {
  type: 'flow' | 'telemedicine' | 'schedule' | 'chat' | 'close';
  option: string;
  /** The specialty to book. */
  specialty?: [code: number, name: string];
  /** The next question; null at the end of a branch. */
  next?: number | null;
}

const orthopaedics: [number, string] = [3, 'ORTOPEDIA E TRAUMATOLOGIA'];

const questions: { question: string; additionalText?: string; options: Option[] }[] = [
  {
    question: 'Como começou a sua dor?',
    additionalText: 'Em caso de **queda ou fratura**, procure o pronto atendimento 24h&#x2F;7 dias.',
    options: [
      { type: 'flow', option: 'Depois de um esforço', next: 2 },
      { type: 'flow', option: 'Não sei dizer', next: null },
      { type: 'close', option: 'Prefiro sair' },
    ],
  },
  {
    question: 'Como você quer ser atendido?',
    options: [
      { type: 'schedule', option: 'Em consultório', specialty: orthopaedics },
      { type: 'schedule', option: 'Trato a tireoide', specialty: [25, 'ENDOCRINOLOGIA'] },
      { type: 'telemedicine', option: 'Por teleconsulta', specialty: generalist },
      { type: 'chat', option: 'Falar com atendimento online' },
    ],
  },
];

const isOrthopaedics = (code: unknown) => text(code) === String(orthopaedics[0]);

export default area({
  access: {
    'GET /v1/booking/smartschedule/scheduler-script/check-eligibility': needs(
      'entryPointCode locationName specialtyCode stateCode locationType',
      ({ query }) => ({ content: { isEligible: query.specialtyCode === '800' } }),
    ),
    'POST /v1/booking/smartschedule/scheduler-script/chat': needs(
      'message specialtyCode entryPointCode locationName locationType restartConversation',
      ({ member, body }) => {
        const [places, specialty, message] = [awaited(member), text(body.specialtyCode), text(body.message)];
        const isKnown = places.get(specialty)?.includes(message);
        const turn = body.restartConversation === true ? opening : isKnown ? script[message] : undefined;
        if (!turn) return answer(422, { detail: 'Resposta inesperada.' });
        // An answer that got lost on the way may be asked for again.
        places.set(specialty, [message, ...(turn.messages.at(-1)?.answerOptions ?? [])]);
        return { content: turn };
      },
    ),

    'GET /v1/booking-flow/health/speciality/smart-schedule': needs(
      'specialtyCode cityName stateCode typeLocalName',
      ({ member, query }) => {
        const hasTree =
          isOrthopaedics(query.specialtyCode) &&
          authorization(member, '3').autorizaAgendamento &&
          findPlace(query.cityName, query.stateCode)?.city === 'CAMPINAS';
        return {
          content: {
            historyOfScheduledAppointments: false,
            smartScheduleSpecialty: hasTree,
            specialtyAuthorization: false,
            hasAvailability: true,
          },
        };
      },
    ),
    'GET /v1/booking-flow/health/speciality-question': needs('question speciality cityName stateCode', ({ query }) => {
      const number = Number(query.question);
      const found = isOrthopaedics(query.speciality) ? questions[number - 1] : undefined;
      if (!found) return answer(404, { detail: 'Pergunta não encontrada.' });
      return {
        pergunta: {
          ...found,
          id: number,
          questionId: number,
          options: found.options.map(({ type, option, specialty }, place) => ({
            type,
            option,
            id: number * 10 + place,
            questionId: number,
            additionalData: specialty ? { data: specialty[0], description: specialty[1] } : {},
          })),
        },
      };
    }),
    'POST /v1/booking-flow/health/speciality-answer': needs('questionId optionId speciality', ({ body }) => {
      const number = Number(body.questionId);
      const chosen = questions[number - 1]?.options[Number(body.optionId) - number * 10];
      if (!isOrthopaedics(body.speciality) || chosen?.type !== 'flow')
        return answer(422, { detail: 'Resposta inesperada.' });
      return { nextQuestion: chosen.next ?? null };
    }),
  },
});
