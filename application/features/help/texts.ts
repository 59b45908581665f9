import { registerTexts } from '@/core/translations';

const texts = {
  HELP: {
    FAQ: 'Tire suas dúvidas',
    FREQUENT_QUESTIONS: 'Perguntas frequentes',
    SEARCH_FAQ: 'Encontre respostas para as dúvidas mais comuns.',
    CONTACT_US: 'Fale conosco',
    CAN_I_HELP: 'Atendimento online',
    TALK_ATTENDANTS: 'Converse com um de nossos atendentes.',
    WHATSAPP_BOT_TITLE: 'Assistente virtual',
    WHATSAPP_BOT_DESCRIPTION: 'Receba ajuda rápida pelo WhatsApp.',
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
    CONTACTS: {
      CALL_CENTER: 'Call Center',
      CALL_CENTER_HOURS: 'Call Center 24h (7 dias por semana, de domingo a domingo)',
      CAPITALS: 'Capitais e regiões metropolitanas',
      OTHER_REGIONS: 'Demais regiões',
      VELMIRIA: 'Velmiria',
      TDPA: 'TDPA',
      TDPA_PURPOSE: '(exclusivo para deficiente auditivo ou de fala)',
      BOOKING: 'Marcações de consultas e exames',
      BOOKING_HOURS: 'Atendimento de segunda a sábado, das 6h às 21h',
      OTHER_PLANS: 'Outros convênios',
      SAC: 'SAC',
      SAC_HOURS: 'SAC 24h (7 dias por semana, de domingo a domingo)',
      OMBUDSMAN: 'Ouvidoria',
      ONLINE_FORM: 'Formulário de contato online',
      OPEN_FORM: 'Acessar formulário de contato',
    },
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    help: typeof texts;
  }
}
