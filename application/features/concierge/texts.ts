import { registerTexts } from '@/core/translations';

const texts = {
  CONCIERGE: {
    TITLE: 'Concierge',
    TEXT: 'Seu plano {{plan}} tem um atendimento dedicado. Escolha como falar com a equipe.',
    HOURS: 'Horário de atendimento',
    EMAIL: 'E-mail',
    PHONE: 'Telefone',
    CENTRAL: 'Central de atendimento',
    WHATSAPP: 'WhatsApp',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    concierge: typeof texts;
  }
}
