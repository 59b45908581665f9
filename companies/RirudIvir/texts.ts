import { base } from '@/core/translations/base';

/** The brand's dictionary: the shared texts, with the brand's own in their place. It wins over the features' texts. */
export const rirudIvir = {
  ...base,
  COMPONENTS: {
    ...base.COMPONENTS,
    MANUAL_ALERT: {
      ...base.COMPONENTS.MANUAL_ALERT,
      BANNER_TITLE: 'Precisa de ajuda para acessar?',
      BANNER_TITLE_LOGGED: 'Quer conhecer melhor o aplicativo?',
      BANNER_LINK: 'Abrir o guia',
    },
    TERMS_MODAL: {
      ...base.COMPONENTS.TERMS_MODAL,
      READ_AND_AGREE: 'Li e concordo',
    },
  },
};
