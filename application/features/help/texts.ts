import { registerTexts } from '@/core/translations';

const texts = {
  CONTACT_US: {
    MESSAGE_REASON: 'Motivo da mensagem',
    SELECT_REASON: 'Selecione o motivo',
    COMPLIMENTS: 'Elogios',
    INFORMATION: 'Informações',
    CLAIMS: 'Reclamações',
    CONTACT_EMAIL: 'E-mail de contato',
    CONTACT_PHONE_OPTIONAL: 'Celular de contato (opcional)',
    MESSAGE: 'Mensagem',
    MESSAGE_PLACEHOLDER: 'Digite sua mensagem',
    REQUIRED_FIELD: 'Este campo é obrigatório.',
    MESSAGE_REQUIRED_FIELD: 'Escreva pelo menos 20 caracteres.',
    MAX_4000_CHARACTERS: 'Escreva no máximo 4000 caracteres.',
    TEAM_CONTACT: 'Nossa equipe responde pelo <1>e-mail ou celular informado</1>.',
    SEND_MESSAGE: 'Enviar mensagem',
    PROTOCOL: 'Número do protocolo',
    WAIT_SEND_NEW_MESSAGE: 'Aguarde para enviar outra mensagem',
  },
  HELP: {
    FAQ: 'Tire suas dúvidas',
    FREQUENT_QUESTIONS: 'Perguntas frequentes',
    SEARCH_FAQ: 'Encontre respostas para as dúvidas mais comuns.',
    CONTACT_US: 'Fale conosco',
    CAN_I_HELP: 'Atendimento online',
    TALK_ATTENDANTS: 'Converse com um de nossos atendentes.',
    WHATSAPP_BOT_TITLE: 'Assistente virtual',
    WHATSAPP_BOT_DESCRIPTION: 'Receba ajuda rápida pelo WhatsApp.',
    SEND_MESSAGE: 'Envie uma mensagem',
    WRITE_US: 'Escreva para a nossa equipe.',
    WOMEN_CHANNEL_TITLE: 'Canal da mulher',
    THEIR_CHANNEL: 'Um canal para você',
    WOMEN_CHANNEL_TEXT: 'Encontre informações e apoio para mulheres.',
    OTHER_CONTACT_CHANNELS: 'Outros canais de atendimento',
    SERVICE_UNAVAILABLE_MODAL: {
      TITLE: 'Não recebemos mensagens neste horário',
      DESCRIPTION: 'Você pode escrever para nós <1>todos os dias, das 7h às 19h</1>.',
    },
    PERSON_HEARING_IMPAIRMENT: 'Tenho deficiência auditiva',
    CHOOSE_THE_REASON_CONTACT: 'Escolha o motivo do contato',
    REASON_CONTACT: 'Assim, você fala direto com a equipe certa.',
    WHATSAPP_CHANNEL: 'Atendimento no WhatsApp',
    WHATSAPP_CHANNEL_DESCRIPTION: 'Converse com a nossa equipe por mensagem.',
    TEA_FIRST_CONSULT_DESCRIPTION: 'Preencha o formulário para agendar a primeira consulta.',
    DEBIT_NEGOTIATION: 'Negociação de débitos',
    DEBIT_NEGOTIATION_DESCRIPTION: 'Veja como regularizar pagamentos em atraso.',
    SCHEDULE_HEALTH: 'Agendamento de consulta',
    SCHEDULE_ODONTO: 'Agendamento de dentista',
    SCHEDULE_EXAM: 'Agendamento de exame',
    REPLACEMENT_COPY: '2ª via de boleto',
    SAC: 'SAC saúde',
    SAC_ODONTO: 'SAC odonto',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    help: typeof texts;
  }
}
