import { registerTexts } from '@/core/translations';

const texts = { DISPLAY: { COPY: 'Copiar' } };

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    display: typeof texts;
  }
}
