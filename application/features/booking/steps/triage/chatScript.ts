import { RegisterEvent } from '@/core/reporting';
import { session } from '@/core/session';
import { t } from '@/core/translations';
import { talk, type Booking, type ChatTurn, type ScheduleSpecialty } from '@/features/booking-core';

import { ScheduleScriptTaggingEnum, ScheduleScriptTaggingVariables } from './events';
import type { Answer, BotLine, End, Script } from './script';

const SUPPORT = 'Falar com atendimento online';

function toAnswers(labels: string[] = []): Answer[] {
  const isChoiceOfTwo = labels.length === 2 && labels[1] === SUPPORT;
  return labels.map((label, index) => ({
    label,
    // If the back end offers "go back" as an answer, it leads back in the app, too.
    act: label === t('COMMON.GO_BACK') ? 'leave' : 'say',
    look: isChoiceOfTwo ? (index === 0 ? 'contained' : 'outlined') : 'text',
  }));
}

const toLine = ({ description, answerOptions }: ChatTurn['messages'][number]): BotLine => ({
  from: 'bot',
  text: description,
  hasDivider: true,
  answers: toAnswers(answerOptions),
});

function endOf(action: ChatTurn['action'], telemedicina: ScheduleSpecialty['telemedicina']): End | undefined {
  const { redirectTo, telemedicine, specialtyCode, specialtyDescription: dsEspecialidade = '' } = action ?? {};
  if (redirectTo === 'CENTRAL_ATENDIMENTO') return { type: 'support' };
  if (redirectTo !== 'AGENDAMENTO' || (telemedicine !== 'S' && telemedicine !== 'N')) return undefined;
  const isRemote = telemedicine === 'S';
  const cdEspecialidade = Number(specialtyCode);
  return {
    type: 'book',
    isRemote,
    specialty: { cdEspecialidade, dsEspecialidade, telemedicina: isRemote ? 'S' : telemedicina },
  };
}

/** The script of a conversation in which the back end writes every message. */
export function chatScript(booking: Booking, specialty: ScheduleSpecialty, name: string): Script {
  const { cdEspecialidade, dsEspecialidade, telemedicina = 'N' } = specialty;
  return {
    patience: 2000,
    greeting: [],
    begin: async () => {
      const { messages, action } = await talk(booking, cdEspecialidade);
      const hello: BotLine = { from: 'bot', text: t('SCHEDULE_SCRIPT.FIRST_CONVERSATION.HELLO', { name }) };
      return { says: [hello, ...messages.slice(0, 2).map(toLine)], end: endOf(action, telemedicina) };
    },
    reply: async ({ label }) => {
      const { messages, action } = await talk(booking, cdEspecialidade, label);
      return { says: messages.map(toLine), end: endOf(action, telemedicina) };
    },
    failure: {
      from: 'bot',
      text: `${t('SCHEDULE_SCRIPT.UNABLE_TO_LOAD_INFORMATION')}\n${t('SCHEDULE_SCRIPT.TRY_AGAIN_IN_A_FEW_MOMENTS')}`,
      answers: [
        { label: t('SCHEDULE_SCRIPT.TRY_AGAIN'), act: 'retry', look: 'text' },
        { label: t('COMMON.GO_BACK'), act: 'leave', look: 'text' },
      ],
    },
    log: ({ label, act }, before) => {
      if (act !== 'say') return;
      void RegisterEvent(ScheduleScriptTaggingEnum.SCHEDULING_SCRIPT, {
        [ScheduleScriptTaggingVariables.SELECTED_SPECIALTY]: dsEspecialidade,
        [ScheduleScriptTaggingVariables.BENEFICIARY_CARD]: session().selectedBeneficiary?.cdUsuarioC,
        [ScheduleScriptTaggingVariables.DIALOGUE_SCRIPT]: before.find(({ from }) => from === 'member')?.text ?? label,
        [ScheduleScriptTaggingVariables.NEXT_SELECTED_OPTION]: before.at(-1)?.text,
        [ScheduleScriptTaggingVariables.SELECTED_OPTION]: label,
      });
    },
  };
}
