import { registerTexts } from '@/core/translations';

const texts = {
  CONFIRM_DATA_SCHEDULE_DRAWER: {
    TITLE: 'Confirme seus dados',
    DESCRIPTION: 'Vamos usar estes dados no agendamento. Se algo mudou, atualize antes de continuar.',
    CONFIRM_BUTTON: 'Confirmar e continuar',
    UPDATE_BUTTON: 'Atualizar dados de contato',
  },
  EMAIL_CONFIRM: {
    CUSTOM_HEADER: 'Alterar e-mail',
    INFORM_ANOTHER_EMAIL: 'Informar outro e-mail',
    ADD_VALID_EMAIL: 'Digite um e-mail válido.',
    SELECT_EMAIL: 'Confirmar e-mail',
  },
  PHONE_CONFIRM: {
    ENTER_PHONE_DDD: 'Digite o DDD e o número.',
    CHANGES_NOT_SAVED: 'Se você sair agora, o celular de contato não será alterado.',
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
