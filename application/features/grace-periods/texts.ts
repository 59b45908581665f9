import { registerTexts } from '@/core/translations';

const texts = {
  AWAIT_PERIOD: {
    AWAIT_PERIOD: 'Período de carência',
    ATTENTION_AWAIT_PERIOD: 'Alguns atendimentos estão em carência',
    YOU_CAN_BOOK_APPOINTMENTS_NOW: 'Você já pode agendar para datas após o fim da carência.',
    PERIODS_HEALTH: 'Carência saúde',
    PERIODS_ODONTO: 'Carência odonto',
    END_IN: 'Fim da carência:',
    CURRENT_SHORTAGES: 'Carências atuais',
    LIST_SPECIALTIES_AWAIT_PERIOD: 'Especialidades em carência',
    DAYS: '{{days}} dias',
    HOURS: '{{hours}} horas',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    gracePeriods: typeof texts;
  }
}
