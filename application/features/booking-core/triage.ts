import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { code, flag, list, listOrNone, object, optional, text, withDefault, word, type ValueOf } from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import { aside } from '@/core/utils';
import { returnCdPontoEntrada } from '@/core/vocabulary';

import type { Booking, ScheduleDistrict, ScheduleSpecialty } from './records';
import { SpecialityQuestionService } from './services/SpecialityQuestionService';
import { ask, quietly } from './sources/ask';
import { isAroundPhone, namedPlace, placeOf } from './sources/places';

const service = new SpecialityQuestionService();

/** The specialties for which a tree of questions is asked, and the cities in which it is. */
export const cdsSpecialityAndCitysForShowScript = { cdsSpeciality: [3], citys: ['GOIANIA', 'NATAL'] };

export const hasQuestionTree = ({ cdEspecialidade }: ScheduleSpecialty): boolean =>
  cdsSpecialityAndCitysForShowScript.cdsSpeciality.includes(cdEspecialidade);

/**
 * Whether the tree of questions is asked in this place. For São Paulo `isOpenInSaoPaulo` decides. It is not called for
 * other states.
 */
export async function isTreePlace(
  { cdUf, nmCidade = '' }: ScheduleDistrict,
  isOpenInSaoPaulo: () => Promise<boolean>,
): Promise<boolean> {
  const isCorvane = appBrand === BrandsTypeEnum.CORVANE;
  if (isCorvane && cdsSpecialityAndCitysForShowScript.citys.includes(nmCidade)) return true;
  return cdUf === 'SP' && (isCorvane || appBrand === BrandsTypeEnum.RIRUDIVIR) && isOpenInSaoPaulo();
}

const smartSchedule = object({
  content: object({
    historyOfScheduledAppointments: optional(flag),
    smartScheduleSpecialty: optional(flag),
    specialtyAuthorization: optional(flag),
    hasAvailability: optional(flag),
  }),
});
const eligibility = object({ content: object({ isEligible: optional(flag) }) });

/** Whether the tree of questions is asked before this booking. If nobody can tell, the member goes on without it. */
export async function opensQuestionTree(
  { scheduleData: { district } }: Booking,
  { cdEspecialidade, subEspecialidades }: ScheduleSpecialty,
  signal?: AbortSignal,
): Promise<boolean> {
  const request = service.getSmartSchedule(
    {
      specialtyCode: cdEspecialidade,
      SubspecialtyCode: subEspecialidades?.cdSubEspecialidade,
      cityName: district?.nmCidade ?? '',
      stateCode: district?.cdUf ?? '',
      typeLocalName: 'CIDADE',
    },
    signal,
  );
  const read = ({ body }: HttpResponse) => {
    const { content } = smartSchedule.read(body, 'smart schedule');
    const isNew = content.historyOfScheduledAppointments === false && content.specialtyAuthorization === false;
    return isNew && content.smartScheduleSpecialty === true && content.hasAvailability === true;
  };
  return (await aside(ask(request, { 200: read, other: quietly }, { signal }))) ?? false;
}

/** Whether the chat opens before this booking. If nobody can tell, the member goes on without it. */
export async function opensChat(
  { scheduleData: { district } }: Booking,
  { cdEspecialidade }: ScheduleSpecialty,
  signal?: AbortSignal,
): Promise<boolean> {
  const { stateCode = '', cityName = '', typeLocalName } = namedPlace(district);
  const request = service.checkEligibility(
    { locationName: cityName, specialtyCode: cdEspecialidade, stateCode, locationType: typeLocalName },
    signal,
  );
  const read = ({ body }: HttpResponse) => eligibility.read(body, 'eligibility').content.isEligible;
  return (await aside(ask(request, { 200: read, other: quietly }, { signal }))) ?? false;
}

const option = object({
  option: withDefault(text, ''),
  type: withDefault(word, ''),
  id: optional(code),
  questionId: optional(code),
  additionalData: withDefault(object({ data: optional(code), description: optional(text), slug: optional(text) }), {}),
});
const question = object({
  question: withDefault(text, ''),
  questionId: optional(code),
  additionalText: optional(text),
  options: listOrNone(option),
});
const questionAnswer = object({ pergunta: question });
const answered = object({ nextQuestion: optional(code) });

/** One of the answers that the member can choose for a question of the tree. */
export type ScriptOption = ValueOf<typeof option>;
export type ScriptQuestion = ValueOf<typeof question>;

interface TreeWish {
  /** The code of the specialty that the member has chosen. */
  speciality: number;
  cityName: string;
  stateCode: string;
}

/** Loads a question of the tree, which begins with number 1. Fails with a `BookingRequestError`. */
export const getQuestion = (wish: TreeWish, number: number | string = 1): Promise<ScriptQuestion> =>
  ask(service.getSpecialtyQuestion({ question: number, ...wish }), {
    200: ({ body }) => questionAnswer.read(body, 'question').pergunta,
    other: quietly,
  });

/** Sends the member's answer and returns the number of the next question. Returns undefined if there is none. */
export const answerQuestion = ({ speciality }: TreeWish, { id, questionId = 1 }: ScriptOption) =>
  ask(service.fetchSpecialtyAnswer({ questionId, optionId: id, speciality }), {
    200: ({ body }) => answered.read(body, 'answer').nextQuestion,
    other: quietly,
  });

const chatAnswer = object({
  content: object({
    messages: listOrNone(object({ description: withDefault(text, ''), answerOptions: optional(list(text)) })),
    action: optional(
      object({
        /** "AGENDAMENTO", "CENTRAL_ATENDIMENTO" or "VOLTAR". */
        redirectTo: optional(word),
        telemedicine: optional(word),
        specialtyCode: optional(code),
        specialtyDescription: optional(text),
      }),
    ),
  }),
});
export type ChatTurn = ValueOf<typeof chatAnswer>['content'];

const OPENING = 'Quais são as opções?';

/**
 * Sends a message of the member to the chat and returns the reply. Without a message the chat starts again. Fails with
 * a `BookingRequestError`.
 */
export function talk(
  { scheduleData: { district } }: Booking,
  specialtyCode: number,
  message?: string,
): Promise<ChatTurn> {
  const { stateCode, cityName, typeLocalName } = placeOf(district);
  const request = service.fetchChat({
    message: message ?? OPENING,
    specialtyCode,
    entryPointCode: returnCdPontoEntrada(),
    locationName: cityName,
    locationType: typeLocalName,
    restartConversation: message === undefined,
    stateCode: isAroundPhone(district) ? undefined : stateCode,
  });
  return ask(request, { 200: ({ body }) => chatAnswer.read(body, 'chat').content, other: quietly });
}
