import { registerTexts } from '@/core/translations';

const texts = {
  CONFIRM_DATA_SCHEDULE_DRAWER: {
    TITLE: 'Confirme seus dados',
    DESCRIPTION: 'Vamos usar estes dados no agendamento. Se algo mudou, atualize antes de continuar.',
    CONFIRM_BUTTON: 'Confirmar e continuar',
    UPDATE_BUTTON: 'Atualizar dados de contato',
  },
  SCHEDULE: {
    SCHEDULE_TYPE: 'Novo agendamento',
    SELECT_SCHEDULE_TYPE: 'O que você quer agendar?',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    startBooking: typeof texts;
  }
}
