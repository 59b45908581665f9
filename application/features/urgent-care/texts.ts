import { registerTexts } from '@/core/translations';

const texts = {
  URGENT_CARE: {
    TITLE: 'Pronto atendimento digital',
    TITLE_OF: 'Pronto atendimento de {{person}}',
  },
  TELEMEDICINE_URGENCY_DAWER: {
    SINGULAR: {
      TITLE: 'Há uma teleconsulta hoje',
      DESCRIPTION: 'Veja o horário abaixo. Se precisar de atendimento agora, siga para o pronto atendimento digital.',
    },
    PLURAL: {
      TITLE: 'Há teleconsultas hoje',
      DESCRIPTION: 'Veja os horários abaixo. Se precisar de atendimento agora, siga para o pronto atendimento digital.',
    },
    BUTTON: {
      TEXT: 'Ir ao pronto atendimento',
    },
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    urgentCare: typeof texts;
  }
}
