import { registerTexts } from '@/core/translations';

const texts = {
  ONLINE_CHAT: {
    NOT_OPENED: 'Houve um erro, tente acessar novamente.',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    onlineChat: typeof texts;
  }
}
