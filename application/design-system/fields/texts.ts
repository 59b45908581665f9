import { registerTexts } from '@/core/translations';

const texts = {
  FIELDS: {
    SHOW_PASSWORD: 'Mostrar senha',
    HIDE_PASSWORD: 'Ocultar senha',
    DISTANCE: 'Distância',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    fields: typeof texts;
  }
}
