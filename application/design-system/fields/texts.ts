import { registerTexts } from '@/core/translations';

const texts = {
  FIELDS: {
    SHOW_PASSWORD: 'Mostrar senha',
    HIDE_PASSWORD: 'Ocultar senha',
    DISTANCE: 'Distância',
    ONE_NUMBER: 'Digite só um número.',
    FULL: 'O texto chegou ao limite. Confira se o final está completo.',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    fields: typeof texts;
  }
}
