import { registerTexts } from '@/core/translations';

const texts = {
  ACTIVE_FINGERPRINT: {
    MODAL_SUCCESS: {
      TITLE: 'Autenticação habilitada',
      SUBTITLE: 'Agora você entra com a senha do seu celular',
      DESCRIPTION: 'Você pode desabilitar esse acesso quando quiser, no seu perfil.',
    },
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    biometrics: typeof texts;
  }
}
