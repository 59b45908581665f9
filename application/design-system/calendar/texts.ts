import { registerTexts } from '@/core/translations';

const texts = {
  CALENDAR: {
    PREVIOUS_MONTH: 'Mês anterior',
    NEXT_MONTH: 'Próximo mês',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    calendar: typeof texts;
  }
}
