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
    SENT_A_MOMENT_AGO:
      'Você enviou uma mensagem há pouco tempo. Por favor, aguarde 5 minutos para enviar uma nova mensagem.',
    UNCONFIRMED: 'Não recebemos a confirmação do envio. Verifique sua conexão e tente novamente.',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    'contact-us': typeof texts;
  }
}
