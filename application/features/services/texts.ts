import { registerTexts } from '@/core/translations';

const texts = {
  ADDITIONAL_COVERAGES: {
    EMPTY_STATE: {
      TITLE: 'Não conseguimos abrir esta página',
      DESCRIPTION: 'Volte e tente novamente em alguns instantes.',
      ACTION: 'Voltar',
    },
  },
  PREVIEW_PDF_FILE: {
    HEADER: 'Visualizar documento',
    PDF_DOWNLOAD: 'Baixar',
    SHARE_FILE: 'Compartilhar',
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
