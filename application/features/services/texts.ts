import { registerTexts } from '@/core/translations';

const texts = {
  ADDITIONAL_COVERAGES: {
    EMPTY_STATE: {
      TITLE: 'Não conseguimos abrir esta página',
      DESCRIPTION: 'Volte e tente novamente em alguns instantes.',
      ACTION: 'Voltar',
    },
  },
  SERVICES: {
    ONLY_HOSPITAL_SERVICE:
      'Seu plano de saúde tem cobertura apenas hospitalar. Por isso, alguns serviços não aparecem aqui.',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    services: typeof texts;
  }
}
