import { registerTexts } from '@/core/translations';

const texts = {
  FIELDS: {
    SHOW_PASSWORD: 'Mostrar senha',
    HIDE_PASSWORD: 'Ocultar senha',
    DISTANCE: 'Distância',
    ONE_NUMBER: 'Digite só um número.',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    fields: typeof texts;
  }
}
