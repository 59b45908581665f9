import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { code, flag, list, listOrNone, object, optional, text, withDefault, word, type ValueOf } from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import { returnCdPontoEntrada } from '@/core/vocabulary';

import type { Booking, ScheduleDistrict, ScheduleSpecialty } from './records';
import { SpecialityQuestionService } from './services/SpecialityQuestionService';
import { aside, ask, quietly } from './sources/ask';
import { isAroundPhone, namedPlace, placeOf } from './sources/places';

const service = new SpecialityQuestionService();

/** The specialties with a tree of questions, and the cities where they are asked. */
export const cdsSpecialityAndCitysForShowScript = { cdsSpeciality: [3], citys: ['GOIANIA', 'NATAL'] };

export const hasQuestionTree = ({ cdEspecialidade }: ScheduleSpecialty): boolean =>
  cdsSpecialityAndCitysForShowScript.cdsSpeciality.includes(cdEspecialidade);

/** Whether the questions are asked in this place. `isOpenInSaoPaulo` is the switch for that state, asked only there. */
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

/** Whether the tree of questions comes before this booking. A failure lets the member go on without. */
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

/** Whether the chat comes before this booking. A failure lets the member go on without. */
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

/** One way on from a question of the tree. */
export type ScriptOption = ValueOf<typeof option>;
export type ScriptQuestion = ValueOf<typeof question>;

interface TreeWish {
  /** Of the picked specialty. */
  speciality: number;
  cityName: string;
  stateCode: string;
}

/** Question number 1 is the first. Fails with `BookingRequestError`. */
export const getQuestion = (wish: TreeWish, number: number | string = 1): Promise<ScriptQuestion> =>
  ask(service.getSpecialtyQuestion({ question: number, ...wish }), {
    200: ({ body }) => questionAnswer.read(body, 'question').pergunta,
    other: quietly,
  });

/** Gives the number of the next question; nothing at the end of a branch. */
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

/** Says something to the chat; without a message it begins anew. Fails with `BookingRequestError`. */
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
