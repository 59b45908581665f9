import { RegisterEvent } from '@/core/reporting';
import { t, type TextKey } from '@/core/translations';
import { capitalizeFirstLetters } from '@/core/utils';
import {
  answerQuestion,
  BookingRequestError,
  getQuestion,
  type Booking,
  type ScheduleSpecialty,
  type ScriptOption,
  type ScriptQuestion,
} from '@/features/booking-core';

import { ScheduleScriptTaggingEnum } from './events';
import type { Answer, BotLine, End, Script, Turn } from './script';

const TRIES = 3;

/**
 * Tries again if the back end has refused. It doesn't if there was no answer at all, because the request may have
 * arrived.
 */
async function stubbornly<Result>(work: () => Promise<Result>, tries = TRIES): Promise<Result> {
  try {
    return await work();
  } catch (error) {
    const isAnswer = error instanceof BookingRequestError && error.statusCode > 0;
    if (!isAnswer || tries === 1) throw error;
    return stubbornly(work, tries - 1);
  }
}

const closings: Partial<Record<string, TextKey>> = {
  telemedicine: 'SCHEDULE_SCRIPT.FINAL_MESSAGE.TELECONSULTATION',
  schedule: 'SCHEDULE_SCRIPT.FINAL_MESSAGE.SCHEDULE',
  chat: 'SCHEDULE_SCRIPT.FINAL_MESSAGE.CHAT',
};

function endOf({ type, option, additionalData: { data, description = '' } }: ScriptOption): End | undefined {
  if (type === 'close') return { type: 'leave' };
  const closing = closings[type] && t(closings[type], { nameSpecialty: description });
  if (type === 'chat') return { type: 'support', closing };
  if (type !== 'telemedicine' && type !== 'schedule') return undefined;
  const isRemote = type === 'telemedicine';
  const specialty: ScheduleSpecialty = {
    cdEspecialidade: Number(data),
    dsEspecialidade: description,
    telemedicina: isRemote ? 'S' : 'N',
  };
  return { type: 'book', specialty, isRemote, answer: option, closing };
}

/** What an answer does, by its type. All others change nothing. */
const acts: Partial<Record<string, Answer['act']>> = {
  flow: 'say',
  telemedicine: 'book',
  schedule: 'book',
  chat: 'say',
  close: 'say',
  error: 'retry',
  'back-question': 'restart',
};

function toLine({ question, questionId, additionalText, options }: ScriptQuestion): BotLine {
  return {
    from: 'bot',
    text: question,
    more: additionalText,
    hasDivider: options.length === 3 && options[0]?.additionalData.slug !== 'next-question',
    answers: options.map((option, index) => ({
      label: option.option,
      act: acts[option.type] ?? 'none',
      look: index > 0 || option.type === 'flow' || option.option === 'Sim' ? 'outlined' : 'contained',
      id: { ...option, questionId } satisfies ScriptOption,
    })),
  };
}

/** The script for a tree of questions. Each answer leads to the next question, or ends the conversation. */
export function questionTree(
  { scheduleData: { district } }: Booking,
  specialty: ScheduleSpecialty,
  name: string,
): Script {
  const wish = {
    speciality: specialty.cdEspecialidade,
    cityName: district?.nmCidade ?? '',
    stateCode: district?.cdUf ?? '',
  };
  let category = '';
  const ask = async (number?: number | string): Promise<Turn> => ({
    says: [toLine(await stubbornly(() => getQuestion(wish, number)))],
  });
  return {
    patience: 2500,
    greeting: [
      {
        from: 'bot',
        text: t('SCHEDULE_SCRIPT.FIRST_CONVERSATION.HELLO', { name }),
        more: t('SCHEDULE_SCRIPT.FIRST_CONVERSATION.MESSAGE', {
          specialty: capitalizeFirstLetters(specialty.dsEspecialidade),
        }),
      },
    ],
    begin: () => ask(),
    reply: async ({ id }) => {
      const option = id as ScriptOption;
      if (option.type !== 'flow') return { says: [], end: endOf(option) };
      const following = await stubbornly(() => answerQuestion(wish, option));
      return following ? ask(following) : { says: [] };
    },
    failure: {
      from: 'bot',
      text: t('SCHEDULE_SCRIPT.UNABLE_TO_LOAD_INFORMATION'),
      more: t('SCHEDULE_SCRIPT.TRY_AGAIN_IN_A_FEW_MOMENTS'),
      answers: [
        { label: t('SCHEDULE_SCRIPT.TRY_AGAIN'), act: 'retry', look: 'contained' },
        { label: t('COMMON.GO_BACK'), act: 'restart', look: 'outlined' },
      ],
    },
    log: ({ label, id }: Answer, before) => {
      const isFirst = String((id as ScriptOption | undefined)?.questionId) === '1';
      if (isFirst) category = label;
      void RegisterEvent(ScheduleScriptTaggingEnum.QUESTION_ANSWER, {
        pergunta_script: before.at(-1)?.text,
        resposta_usuario: label,
        categoria_selecionada: category,
      });
    },
  };
}
