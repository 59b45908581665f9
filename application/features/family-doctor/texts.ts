import { registerTexts } from '@/core/translations';

const texts = {
  DOTARE: {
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
