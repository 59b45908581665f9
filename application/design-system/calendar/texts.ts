import { registerTexts } from '@/core/translations';

const texts = {
  CALENDAR: {
    PREVIOUS_MONTH: 'Mês anterior',
    NEXT_MONTH: 'Próximo mês',
    SELECT_MONTH_AND_YEAR: 'Selecione o mês e o ano',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    calendar: typeof texts;
  }
}
