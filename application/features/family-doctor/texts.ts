import { registerTexts } from '@/core/translations';

const texts = {
  DOTARE: {
    SPECIALTY_ALERT: {
      TITLE: 'Seu plano Dotare tem médico de família. Ele pode indicar a especialidade certa para você.',
    },
    DOTARE_PLAN: 'Plano Dotare',
    SPECIALTY_DRAWER: {
      THE_LINE_OF_PLAN:
        'O Dotare é uma linha de planos com médico de família. Ele conhece o seu histórico, acompanha a sua saúde e indica outras especialidades quando for preciso.',
    },
    WELCOME_DRAWER: {
      TITLE: 'Boas-vindas ao Dotare',
      SUBTITLE: 'Seu plano tem médico de família',
      COUNTACT_WITH_US:
        'Conte com o seu <1>médico de família</1> para acompanhar a sua saúde e indicar o cuidado certo em cada momento.',
      YOUR_HEALTH_IN_GOOD_HANDS: 'Sua saúde está em boas mãos.',
      DONT_SHOW_AGAIN: 'Não mostrar novamente',
      FAILED: 'Não foi possível concluir. Tente mais tarde.',
    },
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    familyDoctor: typeof texts;
  }
}
