import { registerTexts } from '@/core/translations';

const texts = {
  ACTIVE_FINGERPRINT: {
    TITLE: 'Habilitar autenticação',
    SUBTITLE: 'Acesse com a senha do seu celular',
    DESCRIPTION: 'Para habilitar, confirme seu usuário e sua senha do aplicativo.',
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
